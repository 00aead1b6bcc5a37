using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Keeps every canvas of its scene whole in the window: in narrow windows they scale with the width, in others with the height.</summary>
public sealed class FixCanvasScaler : Component
{
    private const double NarrowShape = 16 / 9d;

    private Vector2 _fitted;

    protected override void OnCreate() => Fit();

    protected override void OnFrame()
    {
        if (_fitted != Screen.Size) Fit();
    }

    private void Fit()
    {
        _fitted = Screen.Size;
        float match = _fitted.Y / _fitted.X >= NarrowShape ? 0 : 1;
        foreach (var canvas in Object.Scene!.All<Canvas>(inactiveToo: true)) canvas.Match = match;
    }
}
