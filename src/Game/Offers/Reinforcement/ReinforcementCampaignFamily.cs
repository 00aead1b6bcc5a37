/*
 * Runs a cycle of timed variations from one saved snapshot. Start enrols the player, builds the
 * views and hooks up the sale; EverySecond then moves the ring and, when the time is up, goes on
 * to the next variation or hides the banner of one that is unsold. That one stays for sale in the
 * window until the window closes or a session start finds its last chance used or too old.
 * AcquireDatabase has to run before Start, since State reads the saved value. Methods that change
 * State save it themselves.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Sells cards of two managers, in six variations of about two days each. One that was not bought ends with a last chance.</summary>
public sealed class ReinforcementCampaignFamily : OfferFamily
{
    public const string OfferId = "ReinforcementCampaign";

    private const int FirstTier = 3, Variations = 6, WorkshopVariation = 5;

    [Inject] private IPrestige _prestige = null!;
    [Inject] private IGetManager _managers = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private SideOffersPanel _sideOffers = null!;
    [Inject] private ReinforcementCampaignOfferWindow _window = null!;

    private DbValue<ReinforcementCampaignSnapshot> _saved = null!;
    private OfferBanner _card = null!;
    private SideEntry _oddEntry = null!, _evenEntry = null!;

    public ReinforcementCampaignSnapshot State => _saved.Value;

    private bool IsOn => Data.IsReinforcementCampaignActiveInTest && State.Activated;

    /// <summary>
    /// Without a timestamp the comparison yields null, which is not true, so a variation with no
    /// end never counts as over.
    /// </summary>
    private bool IsTimeUp => State.VariationRefreshTimestamp?.IsBefore(GameTime.Now) == true;

    /// <summary>It can be bought, also as a last chance.</summary>
    private bool IsUnsold => IsOn && State.CurrentVariation > 0 && !State.IsCurrentVariationPurchased;

    /// <summary>
    /// Variations 1, 3 and 5 use one entry, 2, 4 and 6 the other.
    /// </summary>
    private SideEntry Entry => State.CurrentVariation % 2 == 1 ? _oddEntry : _evenEntry;

    private SpecialOfferData? Row => Data.SpecialOffers.TryGetValue($"{OfferId}{State.CurrentVariation}");

    public override void AcquireDatabase(IDataBase db) => _saved = new(db, "shop.reinforcementCampaign", new(), SaveType.CityDependent);

    public override void Start()
    {
        // The limit is 2 * 86400 = 172800 seconds. The changed end is written by the save in
        // Enrol, which follows.
        State.VariationRefreshTimestamp = State.VariationRefreshTimestamp?.ClampFromNow(2 * TimeSpan.SecondsPerDay);
        Enrol();
        _card = Shop.Register(OfferId, Window.AddBanner<OfferBanner>());
        _card.SetOfferId(OfferId);
        _card.SetBgButtonCallback(_window.Activate);
        _oddEntry = new SideEntry(_sideOffers, SideOfferType.ReinforcementCampaign1, _window.Activate);
        _evenEntry = new SideEntry(_sideOffers, SideOfferType.ReinforcementCampaign2, _window.Activate);
        _window.SetOnOpenCallBack(OnWindowOpened);
        _window.SetOnCloseCallBack(OnWindowClosed);
        Refresh();
        // Buy reads the id of Row without a null check, so the condition asks for a row too.
        Sell(PurchaseAmountType.ReinforcementCampaign, Buy, _ => IsUnsold && Row is not null);
        AtSessionStart(SessionSlot.Reinforcement, OfferAtStart);
        AddCheats(new ButtonCheatItem("Skip reinf camp timer", SkipTimer));
    }

    public override void EverySecond()
    {
        if (!IsOn) return;
        if (!IsTimeUp)
        {
            // Minutes times 120 is twice the special offer's limit in seconds: 1440 minutes give a
            // ring of 172800.
            if (State.VariationRefreshTimestamp is { } end) Entry.ShowRing(end, Data.BasicGameData[0].SpecialOfferData.TimeLimitMinutes * 120);
        }
        else if (!IsUnsold)
        {
            BeginNextVariation();
            AnnouncedOffers.Add(OfferId); // its window waits for the next start
        }
        else if (_card.IsShown) Refresh();
    }

    /// <summary>Once in a run of the program, and once more as a last chance.</summary>
    public override PanelBase? FindUnannounced() =>
        IsUnsold && (IsTimeUp ? !State.LastChanceTriggered : !AnnouncedOffers.Contains(OfferId)) ? _window : null;

    /// <summary>A player with the tier at the very first start begins at once; all others wait for midnight.</summary>
    private void Enrol()
    {
        if (!State.Activated && _prestige.CurrentTier >= FirstTier)
        {
            State.Activated = true;
            // UpdatedPlayerChecked is still false only in the first call. A player who gets the
            // tier later keeps variation 0 until midnight, and EverySecond then begins variation
            // 1.
            if (State.UpdatedPlayerChecked) State.VariationRefreshTimestamp = DayChecker.GetNextDayTimestamp();
            else Begin(variation: 1);
        }
        State.UpdatedPlayerChecked = true;
        _saved.Save();
    }

    private void BeginNextVariation()
    {
        // 0 gives 1, 4 gives 5, and 6 wraps round to 1.
        int next = State.CurrentVariation % Variations + 1;
        // Without a completed workshop, 4 is followed by 6. The skip cannot leave the range, as 5
        // is not the last.
        Begin(next == WorkshopVariation && !_workshop.IsCompleted ? next + 1 : next);
        Refresh();
    }

    private void Begin(int variation)
    {
        // Has to be set before the managers are drawn, because Row is looked up by it.
        State.CurrentVariation = variation;
        State.VariationRefreshTimestamp = DayChecker.GetDayAfterTomorrowTimestamp();
        State.LastChanceTriggered = false;
        // A new round forgets the purchases of the last one; otherwise its variations would count
        // as bought already.
        if (variation == 1) State.ClearPurchased();
        // One manager is drawn for each row of drawn cards. They are saved, so that the window and
        // the payout name the same ones, also after a restart.
        State.CurrentVariationManagers = DrawManagers(Row?.StageContentData.Count(IsDrawnCards) ?? 0);
        _saved.Save();
    }

    private static bool IsDrawnCards(SpecialOfferStageContent item) => Reward.Parse(item.RewardType) is DrawnCardReward;

    /// <summary>
    /// Sorting by a random value shuffles the ids, so none is drawn twice. If fewer fit than are
    /// asked for, the list is shorter.
    /// </summary>
    private List<string> DrawManagers(int count) =>
        [.. Data.Managers.Keys.Where(static id => ManagerIds.AppropriateEventId(id, CityEventType.None))
            .OrderBy(static _ => Chance.Shared.Value).Take(count)];

    /// <summary>The rewards of the variation: boxes, the drawn managers by their ids, and crystals for all else.</summary>
    private IEnumerable<(string Reward, int Count)> Rewards()
    {
        var drawn = new Queue<string>(State.CurrentVariationManagers ?? []);
        foreach (var item in Row?.StageContentData ?? [])
        {
            // Managers are handed out in the order of the rows. With two such rows and one saved
            // manager, the second row pays its count in "hard".
            if (IsBox(item.RewardType)) yield return (item.RewardType, item.RewardCount);
            else yield return (IsDrawnCards(item) && drawn.TryDequeue(out string? manager) ? manager : "hard", item.RewardCount);
        }
    }

    private static bool IsBox(string reward) => Reward.Parse(reward) is BoxReward;

    private void Refresh()
    {
        bool isRunning = IsUnsold && !IsTimeUp;
        _card.SetVisible(isRunning);
        // Both entries are cleared first, since the variation before this one used the other.
        _oddEntry.Show(null);
        _evenEntry.Show(null);
        if (isRunning) Entry.Show(State.VariationRefreshTimestamp);
        // Past the end an unsold variation still fills the window, which its last chance needs,
        // though banner and entry are hidden.
        if (!IsUnsold) return;

        var offer = ReinforcementOffer.Of(State.CurrentVariation, Rewards(), Data, _managers.GetManagerByID);
        _window.Show(OfferId, offer);
        _window.SetEndTime(State.VariationRefreshTimestamp);
        _card.Show(offer.Banner);
        _card.SetEndTime(State.VariationRefreshTimestamp);
    }

    private void OnWindowOpened()
    {
        AnnouncedOffers.Add(OfferId);
        // Opening the window while time remains does not use up the last chance.
        if (!IsTimeUp) return;
        State.LastChanceTriggered = true;
        _saved.Save();
    }

    private void OnWindowClosed()
    {
        // After the end, closing moves on whether or not the player bought.
        if (IsOn && IsTimeUp) BeginNextVariation();
    }

    private void OfferAtStart(bool onLaunch, Action onContinue)
    {
        // A variation is not replaced under an open window; closing that window does it.
        if (IsOn && IsTimeUp && !_window.Activated)
        {
            // IsTimeUp holds only with a timestamp, so Value is there. With LastChanceMinutes at
            // 60, an end 90 minutes ago is too late.
            long minutesLate = State.VariationRefreshTimestamp!.Value.MinutesUntil(GameTime.Now);
            bool isTooLate = minutesLate > Data.BasicGameData[0].ReinforcementCampaignData.LastChanceMinutes;
            if (!IsUnsold || State.LastChanceTriggered || isTooLate) BeginNextVariation();
        }
        AnnounceAtStart(onLaunch, onContinue);
    }

    private void Buy(Purchase purchase)
    {
        State.SetCurrentPurchased();
        _saved.Save();
        // The payout is filled before the window closes: past the end, closing can begin the next
        // variation, and Row and Rewards would then be those of the next one.
        var payout = Payout.From(new("offer", "reinforcement campaign", Row!.ID));
        foreach (var (reward, count) in Rewards())
        {
            if (IsBox(reward)) payout.AddHeld(reward, count);
            else payout.Add(reward, count);
        }
        Refresh();
        _window.CloseWithoutAdvert();
        payout.Show(purchase);
    }

    private void SkipTimer()
    {
        if (!State.Activated) return;
        State.VariationRefreshTimestamp = GameTime.Now.AddSeconds(5);
        _saved.Save();
        Refresh();
    }
}
