namespace Velmora.Game;

/// <summary>The managers of the day in the park's shop, with the time until the next ones and the price of having them now.</summary>
public sealed class ManagerCardsBlock
{
    private readonly TimerTag _timer;

    internal ManagerCardsBlock(Area page)
    {
        Section = new ShopSection(page, "head.cards.shop", Tint.Pink, ManagerCardsOffer.Height);
        var row = Section.Root.CardRow();
        _timer = row.TimerTag("time.refresh.shop.park", textSize: TextSize.Body);
        row.Spacer();
        RefreshButton = row.Upgrade<HardMoneyButton>("refresh.shop.park").Named("refresh");
    }

    public ShopSection Section { get; }

    public HardMoneyButton RefreshButton { get; }

    public void ShowTimeLeft(long seconds) => _timer.Show(seconds);
}
