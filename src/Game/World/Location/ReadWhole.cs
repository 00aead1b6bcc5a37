using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Words in the town are read whole or not at all: they fade for as long as the HUD covers a part of them.</summary>
public sealed class ReadWhole : Component
{
    /// <summary>Seconds from one look at the HUD to the next, and of the fade.</summary>
    private const float Period = .2f, FadeTime = .15f;

    /// <summary>Pixels between the points that are looked at; every button is wider.</summary>
    private const float Step = 40;

    private CanvasGroup _words = null!;
    private double _nextLook;
    private bool _isCut;

    protected override void OnCreate() => _words = Object.Add<CanvasGroup>();

    protected override void OnEnable() => _nextLook = 0;

    protected override void OnFrame()
    {
        if (Clock.RealTime >= _nextLook) (_isCut, _nextLook) = (IsCut(), Clock.RealTime + Period);
        _words.Alpha = Math.Clamp(_words.Alpha + (_isCut ? -1 : 1) * Clock.RealDelta / FadeTime, 0, 1);
    }

    private bool IsCut()
    {
        Vector2 low = Rect.ToScreen(Rect.Low), high = Rect.ToScreen(Rect.High);
        if (high.X < 0 || high.Y < 0 || low.X > Screen.Width || low.Y > Screen.Height) return false;
        int steps = (int)MathF.Ceiling((high.X - low.X) / Step);
        for (int i = 0; i <= steps; i++)
        {
            float x = float.Lerp(low.X, high.X, (float)i / steps);
            if (IsUnderHud(new Vector2(x, low.Y)) || IsUnderHud(new Vector2(x, high.Y))) return true;
        }
        return false;
    }

    private static bool IsUnderHud(Vector2 point)
    {
        foreach (var hit in Pointer.HitAll(point))
            if (hit.GetAbove<ActivateButtonsHolder>() is not null) return true;
        return false;
    }
}
