using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells of a price that the player cannot pay what is missing, and where more of it comes from.</summary>
internal sealed class GreyPrice : GreyAnswer
{
    /// <summary>Where the price is written.</summary>
    [field: SceneData] public TextLabel Written { get; init; } = null!;

    protected override Phrase Answer => IsAboutMoney ? Phrase.Lines("few.UI", MoneyWords.WaysToPay(Written)) : default;

    /// <summary>A button that is switched off for another reason has nothing to do with money.</summary>
    private bool IsAboutMoney => Get<BaseMoneyButton>() is { } button
        ? button.Interactable : Price.ShortIn(Written.Text).Any();
}
