using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Explains something in a bubble that keeps to the screen, after a click or while the mouse rests there. Only one bubble is open in the
/// whole game; the next touch beside its part closes it, and so does a list that carries the part away.
/// </summary>
public sealed partial class TooltipButton : Component, ILayout, IHoverHandler
{
    /// <summary>Seconds that the mouse must rest on a part which does something else when it is clicked.</summary>
    private const double MouseRest = .4;

    /// <summary>How far a button may move below its open bubble; one that is pressed shrinks a little.</summary>
    private const float Slack = 24;

    private static TooltipButton? _open;

    /// <summary>A click on it opens the bubble.</summary>
    [SceneData] private Button? _actualButton;

    [SceneData] private bool _opensUnderMouse;

    [SceneData] private Area _tooltipContent = null!;
    [SceneData] private Sign _tooltip = null!;

    /// <summary>The edge from which the bubble points at its part, where there is room for it.</summary>
    [SceneData] private Corner _pointAt;

    /// <summary>For words that don't fit into one line.</summary>
    [SceneData] private float _fullWidth;

    /// <summary>Where the bubble points, once it has left this button for the window's frame.</summary>
    private Vector3? _spot;

    private Phrase _usual;
    private double _opensAt = double.PositiveInfinity;
    private bool _isOpenForMouse;

    private bool IsLeftBehind => _spot is { } spot && Vector3.Distance(Rect.ToLocal(_tooltipContent.Rect.Position), spot) > Slack;

    private bool IsOpen => _tooltipContent.Object.ActiveSelf;

    private bool IsRead => Touches.Count > 0 && (_isOpenForMouse || !Rect.Covers(Touches.Pointer)) && _tooltip.Get<Animator>()!.Progress >= 1;

    static TooltipButton() => Host.AddReset(nameof(TooltipButton), static () => _open = null);

    /// <summary>Asked by a click on its part. While it answers true it has done something better than to open the bubble.</summary>
    public Func<bool>? Instead { private get; set; }

    /// <summary>It says what a click has asked for.</summary>
    public bool IsAnswering => IsOpen && !_isOpenForMouse;

    /// <summary>What it usually says.</summary>
    public Phrase Words => _usual;

    public void Say(Phrase text)
    {
        _usual = text;
        _tooltip.Label.Say(text);
    }

    /// <summary>Opens the bubble with other words than it usually has.</summary>
    public void SayOnce(Phrase text)
    {
        _tooltip.Label.Say(text);
        Answer();
    }

    /// <summary>Opens the bubble for a click, in place of any other.</summary>
    public void Answer()
    {
        _isOpenForMouse = false;
        if (_open != this) _open?.SetActive(false);
        SetActive(true);
    }

    /// <summary>The back key closes the bubble that a click has opened.</summary>
    /// <returns>Whether there was one.</returns>
    public static bool CloseAnswer()
    {
        if (_open is not { IsAnswering: true } answer) return false;
        answer.SetActive(false);
        return true;
    }

    /// <summary>While another bubble is open, the first call only frees the way.</summary>
    public void SetActive(bool value)
    {
        if (IsOpen == value) return;
        bool shows = value && _open is null && _tooltip.Text.Length > 0;
        _open = shows ? this : null;
        if (shows)
        {
            LieOverWindow();
            KeepOnScreen();
        }
        _tooltipContent.Object.SetActive(shows);
        if (!shows) _tooltip.Label.Say(_usual);
    }

    public void OnHover(bool over)
    {
        if (!_opensUnderMouse) return;
        _opensAt = over ? Clock.RealTime + MouseRest : double.PositiveInfinity;
        if (!over && _isOpenForMouse) SetActive(false);
    }

    protected override void OnCreate() => _actualButton?.Clicked.Add(() =>
    {
        if (Instead?.Invoke() != true) Answer();
    });

    protected override void OnFrame()
    {
        if (Touches.Count > 0) _opensAt = double.PositiveInfinity;
        if (Clock.RealTime >= _opensAt && _open is null)
        {
            _opensAt = double.PositiveInfinity;
            _isOpenForMouse = true;
            SetActive(true);
        }
        if (IsOpen && (IsLeftBehind || IsRead)) SetActive(false);
    }

    protected override void OnDisable()
    {
        _opensAt = double.PositiveInfinity;
        if (IsOpen) SetActive(false);
    }

    protected override void OnDestroy()
    {
        if (_spot is not null && _tooltipContent.Exists()) _tooltipContent.Object.Destroy();
    }

    /// <summary>Where it was built, the next card would cover the bubble, and a list or a menu would cut it off.</summary>
    private void LieOverWindow()
    {
        var line = Object.GetAbove<HudLine>()?.Object; // its buttons stand in the order in which they lie
        for (var above = line ?? Object; above?.GetAbove<IHudPart>() is Component { Object: var part }; above = part.Parent)
            if (part.Parent?.Get<LayoutGroup>() is null) part.PlaceLast();
        if ((Object.GetAbove<WindowFrame>()?.Object ?? Object.GetAbove<Mask>()?.Object.Parent ?? line?.Parent) is not { } whole) return;
        _spot ??= Rect.ToLocal(_tooltipContent.Rect.Position);
        _tooltipContent.Object.SetParent(whole);
        _tooltipContent.Object.PlaceLast();
        _tooltipContent.At(0, 0).Rect.Position = Rect.ToWorld(_spot.Value);
    }

    /// <summary>A bubble that would reach over an edge of the screen opens away from it.</summary>
    private void KeepOnScreen()
    {
        const float Edge = 16, Margin = 48;
        var rect = _tooltip.Rect;
        float longest = _tooltip.Object.GetAllBelow<TextLabel>().Max(static label => label.PreferredWidth);
        _tooltip.Sized(width: Math.Min(_fullWidth, longest + Margin));
        Hang(_pointAt);
        UiLayout.Rebuild(rect);
        if (rect.ToScreen(rect.Low).Y < Edge) Hang(Corner.Bottom);
        else if (rect.ToScreen(rect.High).Y > Screen.Height - Edge) Hang(Corner.Top);

        float middle = Rect.ScreenMiddle().X, half = rect.ToScreen(rect.High).X - rect.ScreenMiddle().X;
        float over = Math.Max(0, middle + half + Edge - Screen.Width) + Math.Min(0, middle - half - Edge);
        float aside = over * rect.Size.X / (2 * half);
        rect.AnchoredPosition = rect.AnchoredPosition with { X = -aside };
        var point = _tooltip.Object.Children[0].Rect;
        point.AnchoredPosition = point.AnchoredPosition with { X = aside };
    }

    /// <summary>Puts the bubble below its part, or above it, as far away as it was built on the usual side.</summary>
    private void Hang(Corner pointAt)
    {
        float toOtherSide = Rect.Low.Y + Rect.High.Y - 2 * Rect.ToLocal(_tooltipContent.Rect.Position).Y;
        _tooltip.At(0, 0, from: pointAt).Rect.AnchoredPosition = new Vector2(0, pointAt == _pointAt ? 0 : toOtherSide);
        Area.PointFrom(_tooltip, pointAt);
    }
}
