using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Hovers over a warehouse that has no room left, which keeps all machines waiting. A tap on it opens the warehouse.</summary>
public sealed class FullSign : Component
{
    private const float Height = 9;

    public static FullSign Build(SceneObject piles) => TownSign.Build(piles, Height, new(260, 210), static area =>
    {
        TownSign.Bubble(area, "sign/warning").Sticker("full.warehouse", Tint.Red, TextSize.Medium).At(0, -34, from: Corner.Top);
        return new FullSign();
    });
}
