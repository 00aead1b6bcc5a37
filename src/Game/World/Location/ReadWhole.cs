using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Words in the town are read whole or not at all: they fade for as long as the HUD covers a part of them. While some of it is away none come
/// back, so that none is cut when it returns.
/// </summary>
public sealed class ReadWhole : Component
{
    /// <summary>Seconds between two looks at the HUD, while the town moves below it and while it rests, and those of a fade.</summary>
    private const float Period = .2f, RestPeriod = 2, FadeTime = .15f;

    /// <summary>Pixels between the points that are looked at; every button is wider.</summary>
    private const float Step = 70;

    /// <summary>How far the HUD must leave words free before they come back, which is more than their sign hops.</summary>
    private const float Slack = 18;

    private CanvasGroup _words = null!;
    private UiRect _sign = null!;
    private Vector2 _place;
    private double _lastLook;
    private bool _isCut;

    protected override void OnCreate() => (_words, _sign) = (Object.Add<CanvasGroup>(), Object.GetAbove<Canvas>()!.Rect);

    /// <summary>Unseen until the first look.</summary>
    protected override void OnEnable() => (_lastLook, _isCut, _words.Alpha) = (double.NegativeInfinity, true, 0);

    protected override void OnFrame()
    {
        if (Clock.RealTime >= _lastLook + (_sign.ScreenMiddle() == _place ? RestPeriod : Period))
            (_lastLook, _place, _isCut) = (Clock.RealTime, _sign.ScreenMiddle(), IsCut() || (_isCut && !IsWholeHudThere));
        _words.Alpha = Math.Clamp(_words.Alpha + (_isCut ? -1 : 1) * Clock.RealDelta / FadeTime, 0, 1);
    }

    private static bool IsWholeHudThere => ViewHolder.GetView<BottomPanelHolder>() is not { Object.ActiveInScene: false };

    private bool IsCut()
    {
        var slack = new Vector2(_isCut ? Slack : 0);
        Vector2 low = Rect.ToScreen(Rect.Low - slack), high = Rect.ToScreen(Rect.High + slack);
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
