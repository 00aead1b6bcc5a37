using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Explains a sign in the town to a mouse that rests on it, and answers clicks on what is not open yet. It lies below the HUD, and so do its words.
/// </summary>
public sealed class WorldHint : Component, ILayout
{
    private const int Order = -1;

    private Area _spot = null!, _clicked = null!;
    private TooltipButton _bubble = null!, _answer = null!;
    private UiRect? _sign, _askedAbout;

    private bool IsTownUnderMouse =>
        _askedAbout is not null && Pointer.HitAll(Touches.Pointer) is [var front, ..] && front.Get<InputView>() is not null;

    public static SceneObject Build()
    {
        var canvas = Overlay.Build("town hints", Order);
        canvas.Add<WorldHint>().Inset();
        return canvas.Object;
    }

    public void Build(Area area)
    {
        _spot = area.Box("sign").Sized(0, 0);
        _bubble = TooltipButton.Hint(_spot, "");
        _clicked = area.Box("clicked").Sized(0, 0);
        _answer = TooltipButton.Hint(_clicked, "");
    }

    /// <summary>A sign tells in each frame that the mouse lies on it.</summary>
    public void Explain(UiRect sign, Phrase words)
    {
        _askedAbout = sign;
        if (_sign is null) _bubble.Say(words);
    }

    /// <summary>A click on a building does what its button does. While that button is hidden, a bubble at the click tells what unlocks it.</summary>
    public static void Press(ButtonWithLock way, Phrase name) =>
        way.Press(condition => ViewHolder.GetView<WorldHint>()?.Answer(Phrase.Lines(name, condition)));

    private void Answer(Phrase words)
    {
        _clicked.Rect.AnchoredPosition = Rect.FromScreen(Touches.Pointer);
        _answer.SayOnce(words);
    }

    protected override void OnCreate() => ViewHolder.AddView(this, 0);

    protected override void OnFrame()
    {
        var sign = IsTownUnderMouse ? _askedAbout : null;
        _askedAbout = null;
        if (sign != _sign)
        {
            _sign = sign;
            _bubble.OnHover(sign is not null);
        }
        if (sign is not null) _spot.Rect.AnchoredPosition = Rect.FromScreen(sign.ScreenMiddle());
    }
}
