using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Rides on the end of the bar that it lies in. Its engine runs also while the bar stands still.</summary>
internal sealed class BarRider : Component
{
    /// <summary>How high it jumps, and how often a second.</summary>
    private const float Height = 7, Rate = 2.5f;

    [field: SceneData] public Bar Bar { get; init; } = null!;

    protected override void OnLate()
    {
        Rect.AnchorMin = Rect.AnchorMax = new Vector2(Bar.Fill.Fill, 1);
        Rect.AnchoredPosition = new Vector2(0, Height * MathF.Abs(MathF.Sin(MathF.PI * Rate * (float)Clock.RealTime)));
    }
}
