using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Tells a mouse that rests on a part what it is for, on the side where the screen has more room. The bubble is made for the first one who asks.
/// </summary>
public sealed class PartHint : Component, IHoverHandler, IExplanation
{
    private TooltipButton? _bubble;

    [field: SceneData]
    public Phrase Text
    {
        get;
        set
        {
            field = value;
            _bubble?.Say(value);
        }
    }

    [field: SceneData] public Phrase Name { get; init; }

    public void OnHover(bool over)
    {
        if (!over) return;
        ClickedHint.AddTo(Object);
        if (_bubble is null) Bubble.OnHover(true);
    }

    public void Answer() => Bubble.Answer();

    private TooltipButton Bubble =>
        _bubble ??= TooltipButton.Hint(this.AsArea(), Text, below: Rect.ScreenMiddle().Y > Screen.Height / 2, name: Name);
}
