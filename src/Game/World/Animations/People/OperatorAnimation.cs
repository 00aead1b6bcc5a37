using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A worker who walks when their place changes, carries what they have, and looks about when they stand.</summary>
public sealed class OperatorAnimation : Component
{
    /// <summary>Squared distance in one frame that counts as standing still.</summary>
    private const float Still = 1e-10f;

    private Animator _animator = null!;
    private float _timerRate;
    private Vector3 _lastPos;

    /// <summary>Seconds from one way to stand to the next.</summary>
    [field: SceneData] public float ChangeIdleStateRate { get; set; } = 2;

    public bool IsWorking { get; private set; }

    [field: SceneData] public bool HasItem { get; set; } = true;

    protected override void OnStart()
    {
        _animator = Get<Animator>()!;
        _lastPos = Pose.Position;
    }

    protected override void OnFrame()
    {
        if (!IsWorking) Idle();
        var position = Pose.Position;
        if (Vector3.DistanceSquared(position, _lastPos) < Still)
        {
            IsWorking = false;
            return;
        }
        _lastPos = position;
        if (IsWorking) return;
        IsWorking = true;
        _animator.ResetTrigger("idle");
        _animator.SetTrigger(HasItem ? "working" : "walk");
    }

    private void Idle()
    {
        _animator.ResetTrigger("working");
        _animator.ResetTrigger("walk");
        _animator.SetTrigger("idle");
        _timerRate += Clock.Delta;
        if (_timerRate < ChangeIdleStateRate) return;
        _timerRate = 0;
        _animator.Set("Idle", Chance.Shared.Value);
    }
}
