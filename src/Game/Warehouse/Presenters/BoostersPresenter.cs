namespace Velmora.Game;

/// <summary>Sells the two boosters that help a warehouse.</summary>
internal sealed class BoostersPresenter : WindowPresenter
{
    [Inject] private ISideOffers _offers = null!;
    [Inject] private IShopController _shop = null!;

    protected override void Connect()
    {
        Window.SetBoostersVisible(true);
        Window.SuddenSaleBooster.Init(_shop.GetHardPrice("SuddenSaleBoostHard"), () => _offers.HardBuyBooster(SideOfferType.SuddenSale));
        Window.SpeedUpBooster.Init(_shop.GetHardPrice("TimerSpeedBoostHard"), () => _offers.HardBuyBooster(SideOfferType.SpeedUp));
    }

    protected override void Refresh()
    {
        Window.SuddenSaleBooster.Show(_offers.GetOfferTimer(SideOfferType.SuddenSale));
        Window.SpeedUpBooster.Show(_offers.GetOfferTimer(SideOfferType.SpeedUp));
    }
}
