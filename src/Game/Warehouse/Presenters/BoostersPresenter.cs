namespace Velmora.Game;

/// <summary>Sells the two boosters that help a warehouse.</summary>
internal sealed class BoostersPresenter(WarehouseUiView window, ISideOffers offers, IShopController shop) : WindowPresenter(window)
{
    protected override void Connect()
    {
        Window.SetBoostersVisible(true);
        Window.SuddenSaleBooster.Init(shop.GetHardPrice("SuddenSaleBoostHard"), () => offers.HardBuyBooster(SideOfferType.SuddenSale));
        Window.SpeedUpBooster.Init(shop.GetHardPrice("TimerSpeedBoostHard"), () => offers.HardBuyBooster(SideOfferType.SpeedUp));
    }

    protected override void Refresh()
    {
        Window.SuddenSaleBooster.Show(offers.GetOfferTimer(SideOfferType.SuddenSale));
        Window.SpeedUpBooster.Show(offers.GetOfferTimer(SideOfferType.SpeedUp));
    }
}
