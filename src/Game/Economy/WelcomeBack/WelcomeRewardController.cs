namespace Velmora.Game;

/// <summary>
/// Pays for the time away, and queues the windows that a session begins with. While nothing is owed, the last visit is now; while something
/// is, it stays where it was, so that every absence is paid once, however the game ends.
/// </summary>
public sealed partial class WelcomeRewardController :
    IInit, IPause, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, IWelcomeReward, IOfflineManagerOffer
{
    private const string LastVisitSnapName = "rewardTimeCounter-1", CurrentMaxIncomSnapName = "currentMaxIncome-1";

    /// <summary>Seconds of play between two notes of the last visit.</summary>
    private const float VisitInterval = 30;

    [Inject] private IGetProductionIncome _productionIncome = null!;
    [Inject] private IUpdateSubscription _updates = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private WelcomeDialogViewBase? _dialog = null;

    private IDataBase _db = null!;
    private BasicGameDataContainer _data = null!;
    private DbValue<GameTimestamp?> _lastVisit = null!;
    private DbValue<double> _currentMaxIncome = null!;
    private IUpdateCoroutine? _visits;

    /// <summary>The player has left, or has come back to an absence that nobody has judged yet.</summary>
    private bool _isAway;
    private GameTimestamp _leftAt;

    public Type ContainerType => typeof(BasicGameDataContainer);

    private BasicGameData.OfflineIncome Settings => _data.Default.OfflineIncomeData;

    public void AcquireDatabase(IDataBase db)
    {
        _db = db;
        _lastVisit = new DbValue<GameTimestamp?>(db, LastVisitSnapName, null, SaveType.CityDependent);
        _currentMaxIncome = new DbValue<double>(db, CurrentMaxIncomSnapName, 0, SaveType.CityDependent);
        _isManagerBought = new DbValue<bool>(db, "isManagerBought-1", false, SaveType.CityDependent);
        _noCooldown = new DbValue<bool>(db, "cheat.welcomeRewardNoCd", false, SaveType.CityIndependent);
        _forceSkip = new DbValue<bool>(db, "cheat.welcomeRewardForceSkip", false, SaveType.CityIndependent);
    }

    public void AcquireGameData(IPartialGameDataContainer container) => _data = (BasicGameDataContainer)container;

    public void Init()
    {
        AddCheats();
        PrepareDialog();
        CountVisits();
    }

    public void Pause(bool pauseStatus, GamePauseReason reason)
    {
        if (pauseStatus && !IsWindowActive) _absentSeconds = 0;
        if (reason != GamePauseReason.LeaveApp) return;
        if (pauseStatus)
        {
            Save();
            _leftAt = GameTime.Now;
        }
        else
        {
            CountVisits();
        }
        _isAway = true;
    }

    /// <summary>The time comes first: should the game end between the two, no income can be paid for an old absence.</summary>
    public void Save()
    {
        if (!IsRewardTaken || _isAway) return;
        _lastVisit.Save(GameTime.Now);
        _currentMaxIncome.Save(_productionIncome.ProductionIncome);
    }

    /// <summary>A new factory has earned nothing yet.</summary>
    public void Reset()
    {
        _currentMaxIncome.Save(0);
        _lastVisit.Save(GameTime.Now);
    }

    public void ResetEventData(ICityEvent startedEvent)
    {
        new DbValue<GameTimestamp?>(_db, LastVisitSnapName, null, startedEvent.Type).Reset();
        new DbValue<double>(_db, CurrentMaxIncomSnapName, 0, startedEvent.Type).Reset();
    }

    /// <summary>Begins anew with every return: the absence has to be judged before the next note.</summary>
    private void CountVisits()
    {
        _visits?.Dispose();
        _visits = _updates.Every(VisitInterval, () =>
        {
            if (GameController.ReloadingGame) return;
            _isAway = false;
            Save();
        });
    }
}
