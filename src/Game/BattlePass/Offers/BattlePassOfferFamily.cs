/*
 * Puts the golden pass and the two bundles of a season on sale in the shop. For each bundle, Start
 * fills a window and a hidden shop card from the same sheet row, then ties each kind of purchase
 * to a call on the pass and a condition read from it. Opening a bundle's window notes its id in
 * AnnouncedOffers, and FindUnannounced passes over the ids noted there.
 */
namespace Velmora.Game;

/// <summary>Sells the golden pass and the two bundles of a season. The pass itself says when their cards show.</summary>
public sealed class BattlePassOfferFamily : OfferFamily
{
    /// <summary>
    /// Action and BigAction key the sheet row, the shop card and the announcement alike, and
    /// PassOffers finds its bundles by them, so a changed value must match the sheet.
    /// </summary>
    public const string Premium = "BattlePassPremium", Action = "BattlePassAction", BigAction = "BattlePassBigAction";

    [Inject] private IBattlePass _pass = null!;
    [Inject] private IGetManager _managers = null!;
    [Inject] private IParkCityState _park = null!;
    [Inject] private BattlePassActionOfferWindow _actionWindow = null!;
    [Inject] private BattlePassBigActionOfferWindow _bigActionWindow = null!;

    public override void Start()
    {
        AddOffer(Action, _actionWindow);
        AddOffer(BigAction, _bigActionWindow);
        // The conditions are lambdas, so they read the pass whenever they are asked and not once
        // at the start.
        Sell(PurchaseAmountType.BattlePassPremium, BuyPremium, _ => _pass.IsOn);
        Sell(PurchaseAmountType.BattlePassAction, order => _pass.PurchaseBattlePassOffer(order.OrderName, order.OrderId), _ => _pass.IsOfferActive);
        Sell(PurchaseAmountType.BattlePassBigAction,
            order => _pass.PurchaseBattlePassBigOffer(order.OrderName, order.OrderId), _ => _pass.IsBigOfferActive);
        AtSessionStart(SessionSlot.BattlePassOffers, AnnounceAtStart);
    }

    /// <summary>
    /// The big bundle goes first: with both active and neither announced its window is returned,
    /// and after that has been opened the next call returns the smaller one. In the park the answer
    /// is null.
    /// </summary>
    public override PanelBase? FindUnannounced() =>
        _park.IsParkActive ? null
        : _pass.IsBigOfferActive && !AnnouncedOffers.Contains(BigAction) ? _bigActionWindow
        : _pass.IsOfferActive && !AnnouncedOffers.Contains(Action) ? _actionWindow
        : null;

    private void AddOffer(string offerId, PassOfferWindow window)
    {
        var row = Data.SpecialOffers[offerId];
        var prizes = new OfferPrizes(Data, _managers.GetManagerByID);
        window.Show(row, prizes);
        window.SetOnOpenCallBack(() => AnnouncedOffers.Add(offerId));
        var card = Shop.Register(offerId, Window.AddBanner<OfferBanner>().Named(offerId));
        card.Show(window.Look with { Rewards = prizes.Of(row) });
        card.SetOfferId(offerId);
        card.SetBgButtonCallback(window.Activate);
        // The card stays hidden until PassOffers finds the bundle active and shows it.
        card.SetVisible(false);
    }

    private void BuyPremium(Purchase purchase)
    {
        _pass.PurchaseTickets();
        purchase.Content.Add(purchase.Id);
    }
}
