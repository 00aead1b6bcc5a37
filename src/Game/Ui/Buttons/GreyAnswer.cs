using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Answers a click on a grey button in a bubble.</summary>
internal abstract class GreyAnswer : Component, IPressHandler, IClickHandler
{
    private TooltipButton? _bubble;
    private bool _wasGrey;

    private bool IsGrey => IsGreyNow(this);

    /// <summary>Empty when there is nothing to say.</summary>
    protected abstract Phrase Answer { get; }

    internal static bool IsGreyNow(Component button) => button.Get<Button>() is { Running: true, Interactable: false };

    /// <summary>One that has turned grey under this press, or the click before it, has told enough.</summary>
    internal static bool IsPressedGrey(Component button, Touch touch) => IsGreyNow(button) && !Pointer.IsSecondOfPair(touch.Position);

    public void OnPress(Touch touch) => _wasGrey = IsPressedGrey(this, touch);

    public void OnClick(Touch touch)
    {
        if (!_wasGrey || !IsGrey || Answer is not { IsEmpty: false } answer) return;
        _bubble ??= TooltipButton.Hint(Area.On(Object, Object.GetAbove<Area>()!.Theme), default, width: TooltipButton.Usual);
        _bubble.SayOnce(answer);
    }
}
