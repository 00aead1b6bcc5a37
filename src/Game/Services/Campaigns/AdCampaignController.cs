/*
 * Runs the timed income boost that adverts bring at one location, and the lootbox that comes with
 * them. Both Bind calls have to come first, then CheckCampaignOnGameStart, which tidies the saved
 * record and lets Tick work. From then on OnAdWatched starts or lengthens the campaign and counts
 * towards the box, while Tick ends what has run out. They share the one saved Record, and the
 * income booster is switched along with its active flag. State sums the record up for display,
 * with times in seconds.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The advert campaign of one location: every advert raises its income for a while, and once a day the third brings a lootbox.</summary>
public sealed class AdCampaignController(string name, GameLocation location) : IAdCampaign, ISavable, IResetEventData
{
    public const int AdsForLootbox = 3;

    private const long NoTime = -1;

    [Inject] private IIncomeMod _incomeMod = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private ILootboxes _lootboxes = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IPlayerOfficeModifiers _office = null!;
    [Inject] private IVipClub _vipClub = null!;
    [Inject] private IVipClubLimits _vipLimits = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IWelcomeReward _welcomeReward = null!;
    [Inject] private AdsCampaignWindow _window = null!;

    private DbValue<AdCampaignSnapshot> _campaignSnapshot = null!;
    private BasicGameData.AdsCampaign _gameData = null!;
    private bool _canProcessVipCampaign;

    public GameLocation Location => location;

    public bool Active => Record.IsCampaignActive;

    /// <summary>
    /// The check keeps NoTime from being read as a moment. The result can be below zero when the
    /// end has passed and Tick has not yet ended the campaign.
    /// </summary>
    public long CampaignTimeRemaining => Record.ActiveTimeEnd == NoTime ? 0 : GameTime.Now.SecondsUntil(CampaignEndTime);

    public double OfflineIncomeMod => _gameData.IncomeMod;

    public GameTimestamp CampaignEndTime => GameTimestamp.At(Record.ActiveTimeEnd, noted: Record.ActiveTimeStart);

    public int AdvertsForBox => HasLootbox ? Record.PressedCount : 0;

    public AdCampaignState State =>
        new(location, Active ? Math.Max(0, CampaignTimeRemaining) : 0, MaxVipDuration,
            Addition, OfflineIncomeMod, HasLootbox, Record.PressedCount, LootboxRest) { City = _cityEvents.CurrentCityEvent };

    /// <summary>A change from outside has to be saved there.</summary>
    internal AdCampaignSnapshot Record => _campaignSnapshot.Value;

    /// <summary>Seconds, as are the next two.</summary>
    private long Addition => _gameData.MinutesAddOnClick * 60L;

    private long LootboxRest => Record.LootboxCooldownEndTime is { } end ? Math.Max(0, GameTime.Now.SecondsUntil(end)) : 0;

    private long MaxVipDuration
    {
        get
        {
            // Both parts are minutes, and the office adds whole ones at the factory: 240 with an
            // effect of 30.7 makes 270 minutes, or 16200 seconds. Infinity and NaN have no
            // meaningful value as a long, hence the check before the cast.
            long minutes = _vipClub.AdRestrictionsState ? _vipLimits.AdsCampaignMaxDuration : _gameData.MaxMinutesTime;
            float office = location == GameLocation.Factory ? _office.GetOfficeEffectByType(PlayerOfficeItemEffectType.TimeADS) : 0;
            return (minutes + (float.IsFinite(office) ? (long)office : 0)) * 60;
        }
    }

    private bool HasLootbox => _tutorial.IsTutorialStepCompleted(TutorialStep.Managers);

    /// <summary>
    /// The count may pass three while the tutorial still holds boxes back; five adverts then bring
    /// one box, since GiveLootboxIfDue sets the count to 0.
    /// </summary>
    private bool IsLootboxDue => Record is { LootboxCooldownEndTime: null, PressedCount: >= AdsForLootbox } && HasLootbox;

    /// <summary>The box that adverts bring at a location of a city.</summary>
    public static string LootboxOf(GameLocation location, CityEventType city) =>
        city != CityEventType.None ? $"PremiumLootbox{city}" : location == GameLocation.Park ? "RecipeLootbox" : "PremiumLootbox";

    public void Bind(IDataBase db)
    {
        _campaignSnapshot = new DbValue<AdCampaignSnapshot>(db, name, new AdCampaignSnapshot(), SaveType.CityDependent);
    }

    public void Bind(BasicGameData.AdsCampaign gameData) => _gameData = gameData;

    public void SetProcessStatus(bool canProcess) => _canProcessVipCampaign = canProcess;

    /// <summary>The absence has been paid: a campaign that ran out during it may go now, and one that runs raises the income again.</summary>
    public void CheckCampaignOnGameStart()
    {
        long remaining = CampaignTimeRemaining;
        // A saved end may lie beyond the present maximum, for instance when the maximum has become
        // smaller since.
        if (remaining > MaxVipDuration) EndIn(MaxVipDuration);
        if (remaining < 1)
        {
            Record.ActiveTimeEnd = NoTime;
            Record.IsCampaignActive = false;
        }
        if (Record.LootboxCooldownEndTime is null) Record.RewardCooldownEndTime = NoTime;
        Save();
        _incomeMod.SetActiveAdIncomeBooster(location, Active);
        SetProcessStatus(true);
    }

    public void Tick()
    {
        if (!_canProcessVipCampaign) return;
        if (Active && CampaignTimeRemaining < 1) EndCampaign();
        if (Record.LootboxCooldownEndTime is not null && LootboxRest < 1) EndLootboxRest();
        // Adverts that were watched before the player knew of boxes bring theirs in the first quiet moment.
        if (IsLootboxDue && QuietMoment.HasCome(_tutorial, _welcomeReward)) GiveLootboxIfDue();
    }

    /// <summary>When less than one advert's worth would be missing to the maximum, the player gets the maximum.</summary>
    public void OnAdWatched()
    {
        // A campaign that ran out but was not ended yet starts afresh; otherwise an advert worth
        // 30 minutes would leave only 20 if the end was 10 minutes ago.
        if (!Active || CampaignTimeRemaining < 0) StartCampaign();
        Record.ActiveTimeEnd += Addition * TimeSpan.TicksPerSecond;
        // With 30 minutes an advert and a maximum of 240, 200 left have become 230, which is over
        // 210 and is raised to 240.
        if (CampaignTimeRemaining > MaxVipDuration - Addition) EndIn(MaxVipDuration);
        // Adverts watched during the rest lengthen the campaign but do not count towards the next
        // box.
        if (Record.LootboxCooldownEndTime is null) Record.PressedCount++;
        Save();
        GiveLootboxIfDue();
    }

    public void GiveLootboxIfDue()
    {
        if (!IsLootboxDue) return;
        // The record is changed and saved before the box opens, so a further call finds nothing
        // due and gives no second box.
        Record.PressedCount = 0;
        Record.LootboxCooldownEndTime = DayChecker.GetNextDayTimestamp();
        Save();

        const string Reason = "adv x3 reward";
        string id = LootboxOf(location, _cityEvents.CurrentCityEvent);
        _window.CloseInstant();
        _analytics.OnLootboxAction(Reason, Reason, Reason, id, 1, "adv");
        _lootboxes.Open(id, LootboxActionBy.free, null, noAnim: false);
        AutoSaver.SaveSoon();
    }

    public void EndIn(long seconds)
    {
        // A start that lies later than now is moved back to now, and the seconds become ticks for
        // the record. Nothing is saved here, so the caller has to do it.
        long now = GameTime.Now.NetworkTime;
        (Record.ActiveTimeStart, Record.ActiveTimeEnd) = (Math.Min(Record.ActiveTimeStart, now), now + seconds * TimeSpan.TicksPerSecond);
    }

    public void Save() => _campaignSnapshot.Save();

    public void Reset()
    {
        // Goes first because the save in EndCampaign writes it too.
        Record.PressedCount = 0;
        EndCampaign();
    }

    public void ResetEventData(ICityEvent startedEvent) => _campaignSnapshot.SaveIn(startedEvent.Type, new AdCampaignSnapshot());

    private void StartCampaign()
    {
        Record.IsCampaignActive = true;
        // The campaign has no length yet; OnAdWatched adds the advert's time to the end next, and
        // saves.
        Record.ActiveTimeStart = Record.ActiveTimeEnd = GameTime.Now.NetworkTime;
        _analytics.OnVIPCampaignChanged(true);
        _incomeMod.SetActiveAdIncomeBooster(location, true);
    }

    private void EndCampaign()
    {
        Record.IsCampaignActive = false;
        Record.ActiveTimeEnd = NoTime;
        Save();
        _incomeMod.SetActiveAdIncomeBooster(location, false);
        _analytics.OnVIPCampaignChanged(false);
    }

    private void EndLootboxRest()
    {
        // Null is what lets OnAdWatched count adverts again.
        Record.LootboxCooldownEndTime = null;
        Record.RewardCooldownEndTime = NoTime;
        Record.PressedCount = 0;
        Save();
    }
}
