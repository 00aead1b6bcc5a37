/*
 * Joins season, premium, tasks, reward track and offers into one pass and carries events between
 * them. AcquireDatabase builds these objects, AcquireGameData gives the season its data and,
 * outside event cities, decides whether the pass is active, and Init starts it; they depend on
 * each other in that order. From then on CheckTask turns progress into points, AddPoints turns
 * points into levels, and OnLevelUp extends the track and saves. EverySecond renews the tasks or
 * the whole season. DisableTutorial can start the pass later, once the opening lesson is done.
 */
using System.Collections.Immutable;
using System.Globalization;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Runs the seasons: the tasks of each day bring points, points bring levels, and every level opens two rewards.</summary>
public sealed class BattlePassController : IInit, IDatabaseUser, IGameDataConsumer, ISavable, IBattlePass, ITutorialControlled
{
    private const TutorialStep OpeningLesson = TutorialStep.UpgradeTank;

    /// <summary>
    /// CheckTask indexes this by the number of the kind, so the values of TaskTypesBP must run from
    /// 0 without gaps.
    /// </summary>
    private static readonly ImmutableArray<string> CountLines =
        [.. Enum.GetNames<TaskTypesBP>().Select(static kind => $"BattlePass CheckTask {kind}")];

    /// <summary>Decided in the factory, and carried into the cities of events.</summary>
    private static bool _isActiveInTest;

    [Inject] private IPrestige _prestige = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IVipClub _vipClub = null!;
    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private IUpdateSubscription _updates = null!;
    [Inject] private ICloudSave _cloudSave = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private IAddCheatTab _cheats = null!;

    private BattlePassContainer _data = null!;
    private DbValue<bool> _keepChecked = null!, _keepActivated = null!;
    private PassOffers _offers = null!;

    /// <summary>Null while the pass is off, and in the cities of events, where it counts unseen.</summary>
    private PassPresenter? _presenter;
    /// <summary>
    /// Set by InitImpl. It keeps Save from writing what was not loaded, and DisableTutorial from
    /// starting a running pass twice.
    /// </summary>
    private bool _isLoaded;

    static BattlePassController() => Host.AddReset(nameof(BattlePassController), static () => _isActiveInTest = false);

    public Type ContainerType => typeof(BattlePassContainer);

    public PassSeason Season { get; private set; } = null!;
    public PassPremium Premium { get; private set; } = null!;
    public PassTasks Tasks { get; private set; } = null!;
    public RewardTrack Track { get; private set; } = null!;

    public bool IsActiveInTest => _isActiveInTest;

    public bool KeepBattlePassActive => _keepActivated.Value;

    public bool IsOn => IsActiveInTest || KeepBattlePassActive;

    /// <summary>No season begins before the player has learnt the first things.</summary>
    public bool CanActivateBP => _tutorial.IsTutorialStepCompleted(OpeningLesson);

    /// <summary>
    /// Reads Season.Data, so it may be asked only after AcquireGameData has set it.
    /// </summary>
    private bool HasTier => _prestige.CurrentTier >= Season.Data.PrestigeRequiredToActivate;

    public void AcquireDatabase(IDataBase db)
    {
        Season = new(db);
        Premium = new(db);
        Tasks = new(db);
        // Takes the season and the premium as they are now, so both must be built before it.
        Track = new(db, Season, Premium);
        _offers = new(db, this);
        _keepChecked = new(db, "battlePass.keep_updateCheck", false, SaveType.CityIndependent);
        _keepActivated = new(db, "battlePass.keep_keepActivated", false, SaveType.CityIndependent);
    }

    public void AcquireGameData(IPartialGameDataContainer container)
    {
        _data = (BattlePassContainer)container;
        Season.Data = _data.BattlePassData;
        // In the city of an event the flag keeps the value it brought along.
        if (!_cityEvents.InEventCity) _isActiveInTest = HasTier && CanActivateBP;
    }

    public void Init()
    {
        EntryPoint.DirectInject(_offers).Init(_data);
        _cheats.RegisterTab(PassCheats.Tab(this));
        // Must come before IsOn is asked, because it may set the flag that IsOn reads.
        KeepForOwnersOfPremium();
        if (IsOn) InitImpl();
    }

    public void DisableTutorial(TutorialStep stepName)
    {
        if (stepName != OpeningLesson || _cityEvents.InEventCity || IsActiveInTest) return;
        _isActiveInTest = HasTier;
        // A pass kept on for an owner of premium was already loaded by Init; a second InitImpl
        // would subscribe EverySecond twice.
        if (IsActiveInTest && !_isLoaded) InitImpl();
    }

    public void Save()
    {
        if (!IsOn || !_isLoaded) return;
        Tasks.Save();
        Track.Save();
    }

    public void Reset() { }

    // ---------- points ----------

    public void AddPoints(int points)
    {
        int oldLevel = Season.Level;
        Season.AddPoints(points);
        // One call may climb several levels: from 3 to 5, OnLevelUp runs once, with 3.
        if (Season.Level > oldLevel) OnLevelUp(oldLevel);
        _presenter?.Refresh();
    }

    /// <summary>Progress that pays nothing yet is saved with everything else: berries are picked too often to write a file for each.</summary>
    public void CheckTask(TaskTypesBP kind, double amount = 1)
    {
        var task = Tasks.Find(kind);
        // A kind without a task gets past this test, since null is not finished; it is logged
        // below and brings nothing.
        if (!IsOn || task is { IsFinished: true } || !Season.IsRunning) return;
        Log.EmptyTraceLog(CountLines[(int)kind]);
        if (task is null) return;
        if (PassTasks.Advance(task, amount))
        {
            // Saved here because AddPoints calls Save only when a level is gained.
            Tasks.Save();
            AddPoints(task.Reward);
        }
        _presenter?.RefreshTasks();
    }

    // ---------- what the player takes and buys ----------

    public bool TakeReward(int level, bool isPremium, Action? afterBoxes = null)
    {
        if (Track.Find(level) is not { } taken || Track.StateOf(taken, isPremium) != PassRewardState.Open) return false;
        var (name, amount) = Track.RewardOf(taken, isPremium);
        var reward = EntryPoint.DirectInject(Reward.Parse(name));
        if (!reward.CanPay) return false; // cards wait until there is a manager whom they can go to
        Track.MarkTaken(taken, isPremium);
        PassPayer.Pay(reward, amount, isPremium, taken.ID, Track.RowOf(taken).ID).Show(afterBoxes);
        _analytics.OnBPRewardChangeState(taken.ID, isPremium ? "collect premium" : "collect");
        _presenter?.Refresh();
        return true;
    }

    public void TryPurchaseRang()
    {
        if (_hardCurrency.HardCurrencyPurchase("battle pass", "add score", "battle pass", Season.RangPrice))
            AddPoints(Season.Data.HardPurchaserPoints);
    }

    public void PurchaseTickets()
    {
        Premium.Buy();
        _presenter?.ShowPremiumBought();
    }

    public void PurchaseBattlePassOffer(string? orderName, string? orderId) => _offers.Take(_offers.Action, orderName, orderId);

    public void PurchaseBattlePassBigOffer(string? orderName, string? orderId) => _offers.Take(_offers.BigAction, orderName, orderId);

    public bool IsOfferActive => _offers.IsOfferActive;

    public bool IsBigOfferActive => _offers.IsBigOfferActive;

    // ---------- days and seasons ----------

    /// <summary>A new season begins. Of the old one only tickets are left: rewards that were not taken are lost.</summary>
    public void ResetBattlePass()
    {
        _presenter?.CloseWindows();
        Season.ClearProgress();
        // The exception holds for one season. KeepForOwnersOfPremium makes its check only once, so
        // nothing sets the flag again.
        _keepActivated.Save(false);
        _offers.StartSeason();
        Premium.UseTicket();
        Track.Clear();
        // Written directly, because Save does nothing when IsOn has just become false with the
        // flag above.
        Track.Save();
        ResetTasksProgress();
        Season.StartTimer();
        Log.EmptyTraceLog("BattlePass InitBPTimers");
        // CheckTask counts only while the season runs, so the return is reported once more after
        // the timer has started.
        CheckTask(TaskTypesBP.Return);
        _presenter?.Refresh();
    }

    /// <summary>A season that was paid for before the pass asked for a tier may be finished.</summary>
    private void KeepForOwnersOfPremium()
    {
        // Checked once per saved game; premium bought later does not set the flag.
        if (_keepChecked.Value) return;
        _keepChecked.Save(true);
        _keepActivated.Save(Premium.IsOwned);
    }

    private void InitImpl()
    {
        Tasks.Load(_data.BattlePassTasks);
        Track.Load(_data.BattlePassRewards.Array);
        // Must be set before the Save below, which would otherwise return at once.
        _isLoaded = true;
        RemoveAdvertTaskOfMembers();
        Save();
        _vipClub.SetOnPurchasedStateChangedCallback(RemoveAdvertTaskOfMembers);
        EntryPoint.DirectInject(new PassTriggers(this)).SetTaskTriggers(_cityEvents.InEventCity);
        // In an event city tasks still count through the triggers, but there are no windows,
        // offers or timers, so neither days nor seasons are renewed there.
        if (_cityEvents.InEventCity) return;

        _presenter = EntryPoint.DirectInject(new PassPresenter(this));
        _presenter.Start(_data.BattlePassRewards);
        _offers.Start();
        _updates.Every(1, EverySecond);
        // Run at once, so that an ended season or day is renewed without waiting a second. It
        // needs the presenter made above.
        EverySecond();
    }

    private void EverySecond()
    {
        if (!CanActivateBP) return;
        // A new season renews the tasks itself, hence the else for the daily renewal.
        if (Season.IsOver) ResetBattlePass();
        else if (Tasks.SecondsToRenewal < 0) ResetTasksProgress();
        _presenter!.RefreshTimers();
        _offers.CheckBigOffer();
    }

    private void ResetTasksProgress()
    {
        Tasks.Renew();
        // Done after the renewal, which may bring the advert task back, and before the save, so
        // that members' files go without it.
        RemoveAdvertTaskOfMembers();
        Tasks.Save();
        CheckTask(TaskTypesBP.Return);
    }

    /// <summary>Members of the club see no adverts.</summary>
    private void RemoveAdvertTaskOfMembers()
    {
        if (_vipClub.Purchased) Tasks.Remove(TaskTypesBP.lookRewardADS);
        _presenter?.RefreshTasks();
    }

    private void OnLevelUp(int oldLevel)
    {
        // The track grows first so that the save includes its new rows, and the local save comes
        // before the cloud's.
        Track.Extend();
        Save();
        _cloudSave.SaveOnCloud();
        _offers.OnLevelUp(oldLevel);
        AudioController.CallTrigger(AudioController.PassLevelTrigger);
        _analytics.OnBPRewardChangeState(Season.Level.ToString(CultureInfo.InvariantCulture), "unlock");
    }
}
