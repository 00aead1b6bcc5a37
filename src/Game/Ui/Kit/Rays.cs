using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Keeps rays of light so long that they leave a window of any shape.</summary>
internal sealed class Rays : Component
{
    protected override void OnEnable() => Fit();

    protected override void OnFrame() => Fit();

    private void Fit()
    {
        var middle = Rect.ToScreen(Vector2.Zero);
        float farthestCorner = Vector2.Max(middle, Screen.Size - middle).Length();
        Rect.SizeDelta = new Vector2(2 * farthestCorner / Object.GetAbove<Canvas>()!.Unit);
    }
}
