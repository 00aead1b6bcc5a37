using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A builder who stands now this way and now that.</summary>
public sealed class BulderAnimation : Component
{
    private float _rateTimer;

    /// <summary>Seconds from one way to stand to the next.</summary>
    [field: SceneData] public float RateAnimation { get; set; } = 2;

    protected override void OnFrame()
    {
        _rateTimer += Clock.Delta;
        if (_rateTimer < RateAnimation) return;
        _rateTimer = 0;
        Get<Animator>()!.Set("Idle", Chance.Shared.Value);
    }
}
