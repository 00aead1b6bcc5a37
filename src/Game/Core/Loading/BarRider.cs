using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Rides on the end of the bar that it lies in.</summary>
internal sealed class BarRider : Component
{
    [field: SceneData] public Bar Bar { get; init; } = null!;

    protected override void OnLate() => Rect.AnchorMin = Rect.AnchorMax = new Vector2(Bar.Fill.Fill, 1);
}
