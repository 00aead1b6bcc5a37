using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The card of a manager whose cards the park sells today.</summary>
public sealed class ManagerCardsOffer : ShopOfferPanel, ILayout
{
    internal const float Height = 484;

    private ManagerPanel _managerPanel = null!;
    private TextLabel _countLeft = null!;

    public ParkSoftMoneyButton BuyButton { get; private set; } = null!;

    public IManager? CurrentManager => _managerPanel.Manager;

    public void Build(Area area)
    {
        var card = area.Card().Inset().AsColumn(Gap.Tight, new Padding(14, 14, 20, 16));
        _managerPanel = card.Centred().Add<ManagerPanel>();
        _managerPanel.IsCardOfferPanel = true;
        _countLeft = card.Heading(size: TextSize.Body, align: TextAlign.Middle).Fill();
        BuyButton = card.Price<ParkSoftMoneyButton>(textSize: TextSize.Large, iconSize: 54).Named("buy");
    }

    public void Show(IManager manager, int countLeft)
    {
        _managerPanel.Initialize(manager);
        _countLeft.Say(countLeft < 1 ? "capacity1.shop.park" : Phrase.Of("capacity.shop.park", countLeft));
        BuyButton.Interactable = countLeft > 0;
    }
}
