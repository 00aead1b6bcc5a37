namespace Velmora.Game;

/// <summary>Measures what the factory earns. Every question counts anew, and renews the window if it is open.</summary>
public sealed class StatisticsController : ControllerBase, IGameDataConsumer, IGetProductionIncome
{
    [Inject] private IMedalCurrency _medalCurrency = null!;
    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private IIncomeMod _incomeMod = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IWelcomeReward _welcomeReward = null!;
    [Inject] private IBrigadesController _brigades = null!;
    [Inject] private IRecyclingStatistics _recycling = null!;
    [Inject] private IGetManufacturer _getManufacturer = null!;
    [Inject] private StatisticsViewBase? _view = null;
    [Inject] private ActivateStatisticsWindowButton[] _buttons = [];

    private BasicGameDataContainer _gameData = null!;
    private readonly MachineIncome?[] _tanks = new MachineIncome?[MachinePlan.Tanks];
    private CrossStats _data = null!;

    /// <summary>Made once: the income is asked for in many frames, and must leave no garbage.</summary>
    private readonly Func<ManufacturingType, int, MachineIncome?> _incomeOf, _incomeWithoutSpeedModOf;

    public StatisticsController()
    {
        _incomeOf = (type, line) => IncomeOf(type, line, withSpeedMod: true);
        _incomeWithoutSpeedModOf = (type, line) => IncomeOf(type, line, withSpeedMod: false);
    }

    public Type ContainerType => typeof(BasicGameDataContainer);

    public double ProductionIncome
    {
        get
        {
            Update(withSpeedMod: true);
            if (IsOpen) ShowGeneral();
            return _data.ProductionIncomePerMinute;
        }
    }

    public double ProductionIncomeWithoutSpeedMod
    {
        get
        {
            Update(withSpeedMod: false);
            double income = _data.ProductionIncomePerMinute;
            Update(withSpeedMod: true);
            return income;
        }
    }

    private bool IsOpen => _view is { Activated: true };

    public void AcquireGameData(IPartialGameDataContainer container) => _gameData = (BasicGameDataContainer)container;

    public override void Init()
    {
        base.Init();
        bool inEventCity = _cityEvents.InEventCity;
        _data = new CrossStats((type, index) => inEventCity || _prestige.CurrentTier >= _prestige.RequiredPrestigeIndexFor(type, index));
        if (_view is null) return;
        foreach (var button in _buttons) button.SetButtonCallback(_view.Activate);
        _view.SetOfflineLimit(_gameData.Default.OfflineIncomeData.OfflineIncomeMaximumTime / 60);
        _view.SetOnOpenCallBack(Fill);
        _view.Rehearse(Fill);
    }

    private void Fill()
    {
        Count(withSpeedMod: true);
        ShowProduction();
        ShowGeneral();
        var (best, worst) = _data.Extremes;
        _view!.SetMarks(best, worst);
    }

    private void Update(bool withSpeedMod)
    {
        Count(withSpeedMod);
        if (IsOpen) ShowProduction();
    }

    private void Count(bool withSpeedMod)
    {
        _data.UpdateFields(_brigades);
        _data.UpdateLines(withSpeedMod ? _incomeOf : _incomeWithoutSpeedModOf);
        var tanks = _recycling.SyrupTanks;
        for (int i = 0; i < tanks.Count; i++) _tanks[i] = MachineIncome.Of(tanks[i], withSpeedMod);
        _data.UpdateTanks(_tanks.AsSpan(0, tanks.Count));
    }

    private void ShowProduction()
    {
        _view!.UpdateStats(FieldsStats.Of(_brigades));
        for (int line = 0; line < _data.ProductionLines.Length; line++) _view.UpdateStats(line, _data.ProductionLines[line]);
    }

    private MachineIncome? IncomeOf(ManufacturingType type, int line, bool withSpeedMod) =>
        MachineIncome.Of(_getManufacturer.GetManufactureController(type).Manufacturer(line), withSpeedMod);

    private void ShowGeneral() => _view!.UpdateStats(new GeneralStats(
        _data.ProductionIncomePerMinute, _data.ProductIncome, _incomeMod.IncomeModifier(GameLocation.Factory, -1),
        _medalCurrency.MedalBalance, _hardCurrency.HardCurrBalance, _prestige.MaxPrestige, _prestige.CurrentTier,
        _welcomeReward.TimeLimitMinutes * 60, _cityEvents.FinishedEvents));
}
