/*
 * Runs a timed offer of doubled coupon packs for members whose club gives tickets.
 * OnTicketsChanged opens a round when no tickets are left, and End closes it after a purchase,
 * after new daily tickets or after the last chance. Running out of time does not end a round: IsOn
 * stays true while IsSelling turns false, and FindUnannounced then brings the popup once more. The
 * round is saved in the snapshot, while _isLastChanceNow lives only in memory.
 */
namespace Velmora.Game;

/// <summary>
/// Doubles one pack of coupons for a member of the club who has none left, for a while and at most once a day. When its time is up it comes
/// once more, as a last chance.
/// </summary>
public sealed class CouponOfferFamily : OfferFamily
{
    private const string OfferId = "CouponOffer";

    [Inject] private IVipClub _club = null!;
    [Inject] private IAdSkipTickets _tickets = null!;
    [Inject] private ActivateButtonsHolder _hud = null!;
    [Inject] private CouponOfferPopup _popup = null!;

    private DbValue<CouponOfferSnapshot> _saved = null!;
    private ActivateCouponOfferPopup _button = null!;
    private bool _isLastChanceNow;

    public override Cities SoldIn => Cities.All;

    private CouponOfferSnapshot State => _saved.Value;

    private bool IsMember => _club is { Purchased: true, Type: VipClubType.Tickets };

    private bool IsOn => IsMember && State is { Active: true, EndTime: not null };

    private long SecondsLeft => IsOn ? GameTime.Now.SecondsUntil(State.EndTime!.Value) : 0;

    /// <summary>Until its time is up, and once more while the last chance is open.</summary>
    private bool IsSelling => IsOn && (SecondsLeft > 0 || _isLastChanceNow);

    public override void AcquireDatabase(IDataBase db) => _saved = new(db, "shop.couponOffer", new(), SaveType.CityIndependent);

    public override void Start()
    {
        _button = _hud.AddButton<ActivateCouponOfferPopup>(InEventCity ? HudPlace.EventOffers : HudPlace.Offers, "ticket/advert")
            .Hint("coupon.offer.desc");
        _button.SetButtonCallback(_popup.Activate);
        _popup.SetOnOpenCallBack(OnPopupOpened);
        _popup.SetOnCloseCallBack(OnPopupClosed);
        _tickets.AddOnTicketsCountChanged(OnTicketsChanged);
        _tickets.AddOnVipTicketsCountChanged(OnDailyTicketsCame);
        Refresh();
        AtSessionStart(SessionSlot.Coupons, AnnounceAtStart);
    }

    public override void EverySecond()
    {
        ShowTimes();
        // When the countdown runs out under an open popup, _isLastChanceNow is still false, so
        // OnPopupClosed returns early and the round stays on for its last chance.
        if (!IsSelling) _popup.CloseWithoutAdvert();
    }

    public override PanelBase? FindUnannounced() => IsOn && (SecondsLeft < 1 || !AnnouncedOffers.Contains(OfferId)) ? _popup : null;

    /// <summary>A pack is being bought: true when the offer was on, which ends with it.</summary>
    public bool TryUseUp()
    {
        if (!IsSelling) return false;
        End();
        return true;
    }

    private void OnTicketsChanged()
    {
        _popup.SetTicketCount(_tickets.TicketCount);
        // A missing ban counts as no ban. If the tickets run out at 10:00, a round opens and bans
        // another until the next day; running out again at 15:00 does nothing, unless
        // OnDailyTicketsCame has lifted the ban in between.
        if (!IsMember || _tickets.TicketCount > 0 || State.ActivationForbiddenUntil?.IsAfter(GameTime.Now) == true) return;
        // Without this, a round announced earlier would keep the new one from being announced
        // before its time was up.
        AnnouncedOffers.Remove(OfferId);
        _saved.Save(new()
        {
            Active = true,
            EndTime = GameTime.Now.AddMinutes(Data.BasicGameData[0].VipClubOfferData.CouponOfferDrutaion),
            ActivationForbiddenUntil = DayChecker.GetNextDayTimestamp(),
        });
        Refresh();
    }

    private void OnDailyTicketsCame()
    {
        if (!IsMember) return;
        State.ActivationForbiddenUntil = null;
        End();
    }

    private void OnPopupOpened()
    {
        AnnouncedOffers.Add(OfferId);
        // Opened with no time left, the popup is the last chance. The flag turns IsSelling true
        // again, so EverySecond leaves the popup open and TryUseUp still accepts a purchase.
        _isLastChanceNow = SecondsLeft < 1;
    }

    private void OnPopupClosed()
    {
        if (!_isLastChanceNow) return;
        State.LastChanceUsed = true;
        End();
    }

    private void End()
    {
        // Cleared before the popup is closed, so that OnPopupClosed returns early if the close
        // leads there, instead of ending the round again.
        _isLastChanceNow = State.Active = false;
        State.EndTime = null;
        _saved.Save();
        Refresh();
        _popup.CloseWithoutAdvert();
    }

    private void Refresh()
    {
        if (IsOn) _popup.ShowPacks(Data.Offers.Where(static offer => offer.AmountType == PurchaseAmountType.AdSkipTicket));
        _popup.SetTicketCount(_tickets.TicketCount);
        _popup.SetEndTime(State.EndTime);
        _button.SetEndTime(State.EndTime);
        ShowTimes();
    }

    private void ShowTimes()
    {
        // Follows the clock and not IsSelling, so the button stays hidden during the last chance.
        _button.SetVisible(SecondsLeft > 0);
        Window.Coupons.UpdateLayout(IsMember && !IsSelling, IsSelling);
        if (IsSelling) Window.Coupons.RefreshOfferEndTime(SecondsLeft);
        if (IsMember && _club.DayToAddCoupons is { } next) Window.Coupons.RefreshRestoreTime(GameTime.Now.SecondsUntil(next));
    }
}

/// <summary>Opens the coupon offer from the HUD.</summary>
public sealed class ActivateCouponOfferPopup : TimedOfferButton;
