using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Darkens everything behind it while something else is shown, with a soft beginning and end.</summary>
internal sealed class Shade : Component
{
    public const float FadeTime = .16f;

    private float depth;

    [field: SceneData] public Component Follows { get; init; } = null!;

    protected override void OnFrame()
    {
        float step = Clock.RealDelta / FadeTime;
        depth = Math.Clamp(depth + (Follows.Object.ActiveSelf ? step : -step), 0, 1);
        Get<Image>()!.Colour = Colour.White.WithAlpha(depth);
    }
}
