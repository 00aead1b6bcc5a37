using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Keeps rays of light so long that they leave a window of any shape, also while what they lie on grows or shrinks.</summary>
internal sealed class Rays : Component
{
    protected override void OnEnable() => Fit();

    protected override void OnLate() => Fit();

    private void Fit()
    {
        var middle = Rect.ToScreen(Vector2.Zero);
        float farthestCorner = Vector2.Max(middle, Screen.Size - middle).Length();
        float unit = Vector2.Distance(Rect.ToScreen(Vector2.UnitX), middle);
        if (unit > 0) Rect.SizeDelta = new Vector2(2 * farthestCorner / unit);
    }
}
