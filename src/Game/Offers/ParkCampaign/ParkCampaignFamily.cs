/*
 * Runs the park offer from banner to payout. Start fills the window, adds a banner to the shop and
 * a button to the HUD, and registers the purchase; Refresh then shows or hides banner and button
 * every second by IsOnSale. Buy marks the offer as purchased, which makes IsOnSale false from then
 * on, and pays out. The saved value comes from AcquireDatabase, so that has to run before anything
 * asks IsOnSale.
 */
namespace Velmora.Game;

/// <summary>Sells, once, the blueprint of a trade post with cards of its manager.</summary>
public sealed class ParkCampaignFamily : OfferFamily
{
    /// <summary>
    /// OfferId is also the key into Data.SpecialOffers, for the prizes shown as well as those paid,
    /// so it must match the data.
    /// </summary>
    public const string OfferId = "ParkAction", BlueprintId = "Print4", ManagerId = "Print4.Manager";

    [Inject] private IPrestige _prestige = null!;
    [Inject] private IGetManager _managers = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private ActivateButtonsHolder _hud = null!;
    [Inject] private ParkCampaignOfferWindow _window = null!;

    private DbValue<ParkCampaignSnapshot> _saved = null!;
    private OfferBanner _card = null!;
    private ActivateParkCampaignOffer _button = null!;

    /// <summary>Only a finished workshop can take the blueprint.</summary>
    private bool IsOnSale =>
        !InEventCity && !_saved.Value.IsPurchased && _workshop.IsCompleted
        && _prestige.CurrentTier >= Data.BasicGameData[0].ParkActionData.PrestigeRequired;

    public static BannerLook LookOf(IReadOnlyList<Prize> prizes) =>
        new("park.action.head", BlueprintLooks.Of(BlueprintId).Model, Tint.Green) { Props = ("reward/blueprint", "offer/park"), Rewards = prizes };

    public override void AcquireDatabase(IDataBase db) => _saved = new(db, "shop.parkCampaign", new(), SaveType.CityDependent);

    public override void Start()
    {
        // The window and the banner share this one list, so they show the same prizes.
        var prizes = new OfferPrizes(Data, _managers.GetManagerByID).Of(Data.SpecialOffers[OfferId]);
        _window.Show(OfferId, prizes);
        _window.SetOnOpenCallBack(static () => AnnouncedOffers.Add(OfferId));
        _card = Shop.Register(OfferId, Window.AddBanner<OfferBanner>(ShopTabSwitcherType.ParkOffers));
        _card.Show(LookOf(prizes));
        _card.SetOfferId(OfferId);
        _card.SetBgButtonCallback(_window.Activate);
        _button = _hud.AddButton<ActivateParkCampaignOffer>(HudPlace.Offers, "offer/park").Hint("park.action.desc", name: "park.action.head");
        _button.Caption.Say("park.action.hud");
        _button.SetButtonCallback(_window.Activate);
        // The sale gets the same test that shows the banner and the button.
        Sell(PurchaseAmountType.ParkAction, Buy, _ => IsOnSale);
        AddCheats(new ButtonCheatItem("Reset park campaign", () => _saved.Save(new())));
    }

    /// <summary>
    /// The workshop, the tier and the city change elsewhere, so the test is repeated instead of
    /// waiting for an event.
    /// </summary>
    public override void EverySecond() => Refresh();

    /// <summary>
    /// TryShowWindow merely notes that the window is owed. It is handed out here once the offer is
    /// also on sale; until then the answer is null.
    /// </summary>
    public override PanelBase? FindUnannounced() => IsOnSale && AnnouncedOffers.IsOwed(OfferId) ? _window : null;

    /// <summary>Its window opens as soon as offers may show.</summary>
    public void TryShowWindow() => AnnouncedOffers.Owe(OfferId);

    private void Refresh()
    {
        _card.SetVisible(IsOnSale);
        _button.SetVisible(IsOnSale);
    }

    private void Buy(Purchase purchase)
    {
        // The purchase is saved before the payout, and Refresh takes banner and button away at
        // once instead of at the next second.
        _saved.Value.IsPurchased = true;
        _saved.Save();
        var payout = Payout.From(new("offer", "park offer", "park offer"));
        payout.Add(Data.SpecialOffers[OfferId]);
        payout.Show(purchase);
        Refresh();
        _window.CloseWithoutAdvert();
    }
}

/// <summary>Opens the park's offer from the HUD.</summary>
public sealed class ActivateParkCampaignOffer : ActivatePanelSimpleButton;
