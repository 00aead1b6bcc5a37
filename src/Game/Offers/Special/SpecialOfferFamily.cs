/*
 * Takes one offer from activation through its time limit and a last chance to a payout in stages.
 * ActivateSpecialOffer starts the clock, EverySecond moves the ring, and Refresh brings banner,
 * window and entry in line with the saved cells. Buy pays the stages whose tier is reached, and
 * ClaimAtStart pays later ones when the game is launched. AcquireDatabase has to come before
 * Start, which reads the cells. Progress lives in separate cells, each saved by itself.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The offer that follows the first order. It is bought once and pays in three stages, the later ones at later tiers.</summary>
public sealed class SpecialOfferFamily : OfferFamily, ISpecialOffer, ISpecialOfferState
{
    public const string OfferId = "Special.Offer";

    private const int Stages = 3;

    [Inject] private IPrestige _prestige = null!;
    [Inject] private IGetManager _managers = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private SideOffersPanel _sideOffers = null!;
    [Inject] private SpecialOfferWindow _window = null!;

    private readonly Listeners _onActivated = new();
    private DbValue<bool> _activated = null!, _purchased = null!, _lastChanceShown = null!;
    private DbValue<bool>[] _stageClaimed = [];
    private DbValue<string> _orderId = null!, _orderName = null!;
    private DbValue<GameTimestamp?> _timeLimit = null!;
    private OfferBanner _card = null!;
    private SideEntry _entry = null!;

    /// <summary>From the purchase until its rewards have been shown.</summary>
    public bool IsBlockingInterstitials { get; private set; }

    /// <summary>
    /// Any one of the three is enough.
    /// </summary>
    public bool FirstShowSpecialOfferIsWillActivated => _activated.Value || _purchased.Value || _stageClaimed[0].Value;

    private BasicGameData.SpecialOffer Settings => Data.BasicGameData[0].SpecialOfferData;

    private bool IsUnsold => _activated.Value && !_purchased.Value;

    private bool IsTimeUp => _timeLimit.Value?.IsBefore(GameTime.Now) == true;

    private bool IsRunning => IsUnsold && !IsTimeUp;

    /// <summary>
    /// Stays true until the window is closed after the end, as OnWindowClosed then saves the flag.
    /// </summary>
    private bool IsLastChanceDue => IsUnsold && IsTimeUp && !_lastChanceShown.Value;

    public static BannerLook LookOf(IReadOnlyList<Prize> firstStage) =>
        new("specoffer.head", "offer/special") { Props = ("currency/manager", "currency/hard"), Rewards = firstStage, Deal = "specoffer.deal" };

    public override void AcquireDatabase(IDataBase db)
    {
        DbValue<T> Cell<T>(string key, T initial) => new(db, key, initial, SaveType.CityDependent);
        _activated = Cell("shop.specialOfferActivated", false);
        _purchased = Cell("shop.specialOfferPurchased", false);
        // Keys count from 1 and the array from 0: stage 1 is at index 0, hence the stage - 1
        // further down.
        _stageClaimed = [.. Enumerable.Range(1, Stages).Select(stage => Cell($"shop.specialOfferStage{stage}Claimed", false))];
        _lastChanceShown = Cell("shop.specialOfferLastChanceShown", false);
        // The order is kept because later stages may be paid in another session and are still
        // reported under it.
        _orderId = Cell("shop.specialOfferOrderId", "");
        _orderName = Cell("shop.specialOfferOrderName", "");
        _timeLimit = Cell<GameTimestamp?>("_shopOffers.specialOfferPurchaseTimeLimit", null);
    }

    public override void Start()
    {
        _timeLimit.Value = _timeLimit.Value?.ClampFromNow(Settings.TimeLimitMinutes * TimeSpan.SecondsPerMinute);
        PrepareViews();
        // The condition leaves out the time limit, as the offer can also be bought as a last
        // chance.
        Sell(PurchaseAmountType.SpecialOffer, Buy, _ => !_purchased.Value);
        AtSessionStart(SessionSlot.SpecialOfferReward, ClaimAtStart);
        AtSessionStart(SessionSlot.SpecialOfferLastChance, AnnounceAtStart);
        AddCheats(new ButtonCheatItem("Skip special offer timer", SkipTimer), new ButtonCheatItem("Reset Special offer", Restart));
    }

    public override void EverySecond()
    {
        if (IsRunning && _timeLimit.Value is { } end) _entry.ShowRing(end, Settings.TimeLimitMinutes * 60);
        else if (_card.IsShown) Refresh();
    }

    public override PanelBase? FindUnannounced() => IsLastChanceDue || (IsRunning && AnnouncedOffers.IsOwed(OfferId)) ? _window : null;

    public void ActivateSpecialOffer()
    {
        if (_activated.Value) return;
        _activated.Save(true);
        // Listeners run before the new time limit is saved, so they can rely on the activation but
        // not on the end.
        _onActivated.Raise();
        _timeLimit.Save(GameTime.Now.AddMinutes(Settings.TimeLimitMinutes));
        // In an event city the offer is on and its time runs, but the views stay as they are and
        // no window is owed.
        if (InEventCity) return;
        Refresh();
        AnnouncedOffers.Owe(OfferId);
    }

    public void SetCallbackSpecialOfferStateChanged(Action callback) => _onActivated.Add(callback);

    private void PrepareViews()
    {
        var prizes = new OfferPrizes(Data, _managers.GetManagerByID);
        SpecialOfferStage[] stages = [.. Enumerable.Range(1, Stages).Select(stage => new SpecialOfferStage(TierOf(stage), prizes.Of(RowOf(stage))))];
        // A price of 5 is struck out as 50.
        _window.Show(OfferId, stages, usualPrice: Data.Offers[OfferId].Price * SpecialOfferWindow.Worth);
        _window.SetOnOpenCallBack(static () => AnnouncedOffers.Add(OfferId));
        _window.SetOnCloseCallBack(OnWindowClosed);
        _card = Shop.Register(OfferId, Window.AddBanner<OfferBanner>());
        _card.Show(LookOf(stages[0].Prizes));
        _card.SetOfferId(OfferId);
        _card.SetBgButtonCallback(_window.Activate);
        _entry = new SideEntry(_sideOffers, SideOfferType.SpecialOffer, _window.Activate);
        Refresh();
    }

    private SpecialOfferData RowOf(int stage) => Data.SpecialOffers[$"SpecialOffer{stage}"];

    /// <summary>
    /// Tier 0 makes the first stage due at the purchase; the other two wait for the tiers from the
    /// settings.
    /// </summary>
    private int TierOf(int stage) => stage switch { 1 => 0, 2 => Settings.Stage2PrestigeRequirement, _ => Settings.Stage3PrestigeRequirement };

    private void Refresh()
    {
        _card.SetVisible(IsRunning);
        _card.SetEndTime(_timeLimit.Value);
        _window.SetEndTime(_timeLimit.Value);
        _entry.Show(IsRunning ? _timeLimit.Value : null);
    }

    private void OnWindowClosed()
    {
        if (IsTimeUp) _lastChanceShown.Save(true);
    }

    private void ClaimAtStart(bool onLaunch, Action onContinue)
    {
        // Both ways lead to onContinue, here directly and in Claim after the rewards were shown;
        // without it the session start would not go on.
        if (onLaunch && _purchased.Value && Enumerable.Range(1, Stages).Any(IsDue)) Claim(onContinue);
        else onContinue();
    }

    /// <summary>
    /// Bought at tier 0, the offer pays stage 1. A player who skips past both later tiers gets
    /// stages 2 and 3 together.
    /// </summary>
    private bool IsDue(int stage) => !_stageClaimed[stage - 1].Value && _prestige.CurrentTier >= TierOf(stage);

    private void Buy(Purchase purchase)
    {
        _purchased.Save(true);
        _activated.Save(true);
        _orderId.Save(purchase.OrderId ?? "");
        _orderName.Save(purchase.OrderName ?? "");
        IsBlockingInterstitials = true;
        // The stack is emptied before the first window closes, so whatever closing sets off finds
        // none of these still on it.
        List<PanelBase> open = [];
        while (ViewHolder.PopPanel() is { } window) open.Add(window);
        foreach (var window in open) window.CloseWithoutAdvert();
        Refresh();
        Claim();
    }

    private void Claim(Action? onContinue = null)
    {
        IsBlockingInterstitials = true;
        var payout = Payout.From(new("shop inapp", "special offer", OfferId));
        // Also called at launch, hence the flag is set here again. The claimed mark of a stage
        // keeps it from being paid twice.
        foreach (int stage in Enumerable.Range(1, Stages).Where(IsDue))
        {
            foreach (var item in RowOf(stage).StageContentData)
            {
                // Of a box that opens at once there is one, whatever the sheet says.
                var reward = Reward.Parse(item.RewardType);
                payout.Add(reward, reward is BoxReward { OpensAtOnce: true } ? 1 : item.RewardCount);
            }
            _stageClaimed[stage - 1].Save(true);
        }
        // An empty payout is not reported.
        if (payout.Content.Count > 0) _analytics.OnPurchaseGet(_orderName.Value, _orderId.Value, payout.Content);
        payout.Show(onCompleted: () =>
        {
            // Lifted before going on, so that what follows is not held up by this offer.
            IsBlockingInterstitials = false;
            onContinue?.Invoke();
        });
    }

    private void SkipTimer()
    {
        // Does nothing without an end or after it, so an offer that is over is not revived.
        if (_timeLimit.Value is null || IsTimeUp) return;
        _timeLimit.Save(GameTime.Now.AddMinutes(1.5f));
        Refresh();
    }

    private void Restart()
    {
        // The flags have to be cleared first, since ActivateSpecialOffer returns at once while
        // _activated is set. It also sets a new time limit.
        foreach (var flag in (DbValue<bool>[])[.. _stageClaimed, _activated, _purchased, _lastChanceShown]) flag.Save(false);
        ActivateSpecialOffer();
    }
}
