using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Dims everything but one widget, rings it, and points a hand at it, wherever it moves. It takes the clicks on the widget.</summary>
public sealed partial class TutorialIndicatorsView : Component
{
    /// <summary>Seconds of the fade, and of one beat of the hand.</summary>
    private const float FadeTime = .1f, BeatTime = .9f;

    /// <summary>How much farther away the hand swings.</summary>
    private const float Swing = 36;

    private Area _root = null!, _ring = null!;
    private Image _dim = null!, _hand = null!;
    private Echo _echo = null!;
    private Button _clickButton = null!;
    private Func<UiRect?>? _find;
    private float _darkness;

    /// <summary>The side from which the hand points at the middle of the widget.</summary>
    private (Vector2 At, float Angle)? _approach;

    /// <summary>The widget that it points at; null while there is none to see.</summary>
    public UiRect? Target => _echo.Original is { Object.ActiveInScene: true } shown ? shown : null;

    public void SetOnClickListener(Action listener) => _clickButton.Clicked.Add(listener);

    /// <param name="target">Asked for until it answers a widget that is shown.</param>
    public void ShowTutorialHand(Func<UiRect?> target)
    {
        HideTutorialHand();
        _find = target;
    }

    public void HideTutorialHand()
    {
        _find = null;
        _echo.Original = null;
        _approach = null;
        _root.Object.SetActive(false);
    }

    protected override void OnCreate() => ViewHolder.AddView(this, 0);

    protected override void OnLate()
    {
        if (_find is null && _darkness == 0) return;
        if (_find is not null && Target is null) TakeAim(_find());
        _root.Object.SetActive(Target is not null);
        if (Target is { } target) PointAt(target);
        Dim();
    }

    /// <summary>A widget in a list is scrolled into sight, once its window has come to rest.</summary>
    private void TakeAim(UiRect? target)
    {
        if (target is not { Object.ActiveInScene: true } || target.Object.GetAbove<PanelBase>() is { IsAnimating: true }) return;
        _echo.Original = target;
        if (target.Object.GetAbove<ScrollView>() is { Viewport: { } viewport } list && !Holds(viewport, target)) list.FocusOnItem(target);
    }

    private static bool Holds(UiRect frame, UiRect part)
    {
        var (low, high) = BoundsOf(part, frame);
        return low == Vector2.Max(low, frame.Low) && high == Vector2.Min(high, frame.High);
    }

    private static (Vector2 Low, Vector2 High) BoundsOf(UiRect part, UiRect seenFrom) =>
        (seenFrom.FromScreen(part.ToScreen(part.Low)), seenFrom.FromScreen(part.ToScreen(part.High)));

    /// <summary>The hand keeps its side until the widget moves.</summary>
    private void PointAt(UiRect target)
    {
        UiLayout.Settle(); // a widget that has only just come still lies where it was built
        var (low, high) = BoundsOf(target, Rect);
        var middle = (low + high) / 2;
        _ring.Rect.AnchoredPosition = _clickButton.Rect.AnchoredPosition = middle;
        _ring.Rect.Size = _clickButton.Rect.Size = high - low;

        if (_approach is not { } approach || Vector2.Distance(approach.At, middle) > 1)
            _approach = approach = (middle, HandApproach.To(target, low, high, Rect));
        float beat = (1 + MathF.Sin((float)(Clock.RealTime % BeatTime) / BeatTime * MathF.Tau)) / 2;
        _hand.Rect.AnchoredPosition = HandApproach.PlaceAt(approach.Angle, low, high, HandApproach.Reach + beat * Swing);
        _hand.Turned(180 + approach.Angle);
    }

    /// <summary>It lasts from one widget to the next.</summary>
    private void Dim()
    {
        _darkness = Math.Clamp(_darkness + (_find is null ? -1 : 1) * Clock.RealDelta / FadeTime, 0, 1);
        _dim.Object.SetActive(_darkness > 0);
        _dim.Colour = Colour.White.WithAlpha(_darkness * (ViewHolder.CurrentPanel is null ? 1 : DimnessOverWindows));
    }
}
