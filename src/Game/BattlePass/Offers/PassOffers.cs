/*
 * Decides when the two bundles of a season are open, keeps their shop cards and windows in step
 * with that, and pays out a bundle that was bought. Init must hand over the sheet data before the
 * big bundle is checked or anything is paid. After that, the start, a level gained and the check
 * of the remaining time each bring cards up to date, while a purchase or a new season withdraws
 * them.
 */
namespace Velmora.Game;

/// <summary>The two bundles of a season: one from the third level on, and a big one near the end. Each is sold once.</summary>
internal sealed class PassOffers(IDataBase db, IBattlePass pass)
{
    private const int FirstLevel = 3;

    [Inject] private IShopController _cards = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private BattlePassActionOfferWindow _actionWindow = null!;
    [Inject] private BattlePassBigActionOfferWindow _bigActionWindow = null!;

    private BattlePassContainer _data = null!;

    public Bundle Action { get; } = new(BattlePassOfferFamily.Action, new(db, "ActionOfferPurchased", false, SaveType.CityIndependent));

    public Bundle BigAction { get; } = new(BattlePassOfferFamily.BigAction, new(db, "ActionBigOfferPurchased", false, SaveType.CityIndependent));

    public bool IsOfferActive => IsOpen(Action) && pass.Season.IsRunning;

    /// <summary>
    /// Whole hours are compared, the rest being cut off: with a trigger of 48, a season with 48
    /// hours and 59 minutes left already counts as 48 and opens the bundle.
    /// </summary>
    public bool IsBigOfferActive =>
        IsOpen(BigAction) && pass.Season.SecondsLeft / TimeSpan.SecondsPerHour <= _data.BattlePassBigActionData.HoursUntilEndTrigger;

    public void Init(BattlePassContainer data) => _data = data;

    /// <summary>The pass is switched on in the factory.</summary>
    public void Start()
    {
        ShowCard(Action);
        ShowCard(BigAction);
    }

    public void StartSeason()
    {
        // The saved purchase and the announcement are cleared so that both bundles can be sold and
        // announced again. The cards go out of sight until a later check finds their bundle
        // active.
        foreach (var bundle in (Bundle[])[Action, BigAction])
        {
            bundle.Purchased.Save(false);
            AnnouncedOffers.Remove(bundle.Id);
            Withdraw(bundle);
        }
    }

    public void OnLevelUp(int oldLevel)
    {
        // Only a rise from below the third level can open the bundle. Going from 2 to 5 at once
        // still shows the card, going from 1 to 2 leaves it hidden because IsOfferActive is still
        // false, and going from 4 to 5 does nothing.
        if (oldLevel < FirstLevel) ShowCard(Action);
    }

    public void CheckBigOffer()
    {
        // A card already shown is left alone, so this can be called repeatedly. Where there is no
        // card, the pattern does not match null and nothing happens.
        if (IsBigOfferActive && CardOf(BigAction) is { IsShown: false }) ShowCard(BigAction);
    }

    public void Take(Bundle bundle, string? orderName, string? orderId)
    {
        // Saved before the payout, so the bundle already counts as sold while its prizes are added
        // and shown.
        bundle.Purchased.Save(true);
        Withdraw(bundle);
        var payout = Payout.From(new("offer", "battle pass", BattlePassOfferFamily.Action));
        var offer = _data.SpecialOffers[bundle.Id];
        payout.Add(offer);
        _analytics.OnPurchaseGet(orderName ?? "", orderId ?? "", offer.StageContentData.Select(ReportOf));
        payout.Show();
    }

    /// <summary>Boxes too have their number right behind the name.</summary>
    private static string ReportOf(SpecialOfferStageContent item) =>
        item.RewardType switch { "hard" => "Hard", "rank" => "RankBattlePass", var other => other } + item.RewardCount;

    private void ShowCard(Bundle bundle)
    {
        // This can hide as well as show: an inactive bundle gets an invisible card, so callers
        // need not check first.
        CardOf(bundle)?.SetVisible(IsActive(bundle));
        CardOf(bundle)?.SetEndTime(pass.Season.End);
    }

    private void Withdraw(Bundle bundle)
    {
        CardOf(bundle)?.SetVisible(false);
        // Only a window that is open at the moment is closed.
        if (WindowOf(bundle).Activated) WindowOf(bundle).CloseWithoutAdvert();
    }

    private bool IsOpen(Bundle bundle) => pass.IsOn && pass.Season.Level >= FirstLevel && !bundle.Purchased.Value;

    private bool IsActive(Bundle bundle) => bundle == Action ? IsOfferActive : IsBigOfferActive;

    private PassOfferWindow WindowOf(Bundle bundle) => bundle == Action ? _actionWindow : _bigActionWindow;

    /// <summary>The cities of events have none.</summary>
    private OfferBanner? CardOf(Bundle bundle) => _cards.GetOfferPanel<OfferBanner>(bundle.Id);

    /// <param name="Purchased">In this season.</param>
    internal sealed record Bundle(string Id, DbValue<bool> Purchased);
}
