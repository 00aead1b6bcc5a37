using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Answers a click on a price that the player cannot pay: tells what is missing, and where more of it comes from.</summary>
internal sealed class GreyPrice : Component, IPressHandler, IClickHandler
{
    private TooltipButton? _bubble;
    private bool _wasGrey;

    /// <summary>Where the price is written.</summary>
    [field: SceneData] public TextLabel Written { get; init; } = null!;

    private bool IsGrey => Get<Button>() is { Running: true, Interactable: false };

    /// <summary>A button whose owner has switched it off for a reason of his own has nothing to do with money.</summary>
    private bool IsAboutMoney => Get<BaseMoneyButton>() is { } button
        ? button.Interactable : Price.ShortIn(Written.Text).Any();

    /// <summary>One that was held until the money was gone has told enough.</summary>
    public void OnPress(Touch touch) => _wasGrey = IsGrey;

    public void OnClick(Touch touch)
    {
        if (!_wasGrey || !IsGrey || !IsAboutMoney) return;
        _bubble ??= TooltipButton.Hint(Area.On(Object, Object.GetAbove<Area>()!.Theme), default, width: TooltipButton.Usual);
        _bubble.SayOnce(Phrase.Lines("few.UI", MoneyWords.WaysToPay(Written)));
    }
}
