using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Opens the sheet of a tank or a machine, keeps it up to date, and passes its buttons on to the controller of that kind.</summary>
public sealed class ManufacturingPanelController : ControllerBase, IManufacturingWindow, ITutorialControlled, IGetManufacturer
{
    /// <summary>The club's manager of each kind of machine.</summary>
    private static readonly VipManagerType[] MedalManagers =
        [VipManagerType.SyrupMedal, MachineKind.Oven.MedalManager, MachineKind.Slicer.MedalManager, MachineKind.Temperer.MedalManager];

    [Inject] private ISyrupTanksController _recycler = null!;
    [Inject] private IOven _oven = null!;
    [Inject] private IPanelSlicing _slicing = null!;
    [Inject] private IPanelBurning _burning = null!;
    [Inject] private IManufacturerManagers _managers = null!;
    [Inject] private IVipManagers _vips = null!;
    [Inject] private IManagerController _managerController = null!;
    [Inject] private IManagerPointCurrency _managerCoins = null!;
    [Inject] private IIncomeMod _incomeMod = null!;
    [Inject] private ISpeedMod _speedMod = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private ITransportingWindow _transport = null!;
    [Inject] private IWarehouseWindow _warehouse = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private ManufacturePanelView _manufactureWindow = null!;
    [Inject] private LocationView _location = null!;
    [Inject] private BerryGenerationPanelView? _fields = null;

    private MachineArrow _arrow = null!;
    private HoldupWatch _holdup = null!;

    /// <summary>The machine that the sheet shows, or has shown last.</summary>
    private (ManufacturingType Type, int Id) _selected;

    /// <summary>What a task asks of it; null when the player has come by himself.</summary>
    private (int Level, bool OfSpeed)? _sought;

    private bool _isInTutorial;

    public int ProductionLinesCount => MachinePlan.Lines;

    public ISyrupTanksController Recycler => _recycler;

    public IOven Oven => _oven;

    public IPanelSlicing Slicer => _slicing;

    public IPanelBurning Tempering => _burning;

    public override void Init()
    {
        base.Init();
        // A scene without windows has no sheet to fill.
        if (!_manufactureWindow.Exists()) return;
        _cheats.RegisterTab(EntryPoint.DirectInjectNow<FactoryCheats>().MakeTab());
        _managerController.OnUpgrade += UpdateAll;
        _managerCoins.AddManagerCurrencyListener(_ => UpdateAll());
        _incomeMod.SetOnIncomeModChange(GameLocation.Factory, UpdateAll);
        _speedMod.SetOnSpeedModChange(UpdateAll);

        var mods = EntryPoint.DirectInjectNow<ManufacturerModsPresenter>();
        _arrow = new MachineArrow(_location);
        var supplies = EntryPoint.DirectInjectNow<SupplyChain>();
        _holdup = new HoldupWatch(supplies, _tutorial);
        var sheet = _manufactureWindow;
        sheet.BuyButton.onClick.Add(() => Purchase(_selected.Type, _selected.Id));
        sheet.UpgradeButton.onClick.Add(() => SelectedKind.UpgradeManufacturer(_selected.Id));
        sheet.UpgradeOptimizationButton.onClick.Add(() => SelectedKind.UpgradeManufacturerOptimization(_selected.Id));
        sheet.ModsButton.Clicked.Add(() => mods.Activate(_selected.Type, SelectedKind.Manufacturer(_selected.Id)!));
        sheet.StepVisited.Add(Visit);
        sheet.ManagerClicked.Add(_managerController.OpenManagerWindow);
        sheet.SetOnOpenCallBack(LookAtSelected);
        sheet.Rehearse(LookAtSelected);
        sheet.Rehearse(() => supplies.Rehearse());
        sheet.SetOnCloseCallBack(_arrow.Hide);
    }

    /// <summary>What else the sheet shows changes only with an act of the player.</summary>
    public override void Tick()
    {
        if (_manufactureWindow is { Activated: true, Sheet.Figures: not null } && _holdup.Tick()) ShowSelected();
    }

    public IPurchaseManufacturer GetManufactureController(ManufacturingType type) => type switch
    {
        ManufacturingType.Recycling => _recycler,
        ManufacturingType.Oven => _oven,
        ManufacturingType.Slicing => _slicing,
        _ => _burning,
    };

    public IPurchaseManufacturer? GetManufactureController(ProductType type) => type switch
    {
        ProductType.ProductType1 => _oven,
        ProductType.ProductType2 => _slicing,
        ProductType.ProductType3 => _burning,
        _ => null,
    };

    public void EnableView(int id, ManufacturingType type)
    {
        if (id >= MachinePlan.CountOf(type)) return;
        var kind = GetManufactureController(type);
        if (kind.Manufacturer(id) is null && !kind.CanBePurchased(id)) return;
        (_selected, _sought) = ((type, id), null);
        kind.CenterCameraOnManufacturer(id);
        if (_manufactureWindow.Activated) LookAtSelected();
        else _manufactureWindow.Activate();
    }

    public void Seek(int level, bool ofSpeed)
    {
        if (!_manufactureWindow.Activated) return;
        _sought = (level, ofSpeed);
        ShowSelected();
    }

    public void Purchase(ManufacturingType type, int id)
    {
        GetManufactureController(type).PurchaseManufacturer(id, isFromEquipmentWindow: false);
        if (_manufactureWindow.Activated && (type, id) == _selected) LookAtSelected();
    }

    /// <summary>A closed sheet is filled when it opens.</summary>
    public void UpdateAll()
    {
        if (_manufactureWindow is { Activated: true }) ShowSelected();
    }

    public void UpdateInfoView(ManufacturingType type, int id)
    {
        if ((type, id) == _selected) UpdateAll();
    }

    public void EnableTutorial(TutorialStep stepName)
    {
        _isInTutorial |= stepName == TutorialStep.BuyOven;
        UpdateAll();
    }

    public void DisableTutorial(TutorialStep stepName)
    {
        _isInTutorial = false;
        UpdateAll();
    }

    private IPurchaseManufacturer SelectedKind => GetManufactureController(_selected.Type);

    /// <summary>Also when the player comes back from another window, in which he may have mended what was wrong.</summary>
    private void LookAtSelected()
    {
        _holdup.Begin(SelectedKind.Manufacturer(_selected.Id), _selected.Type);
        ShowSelected();
        PointAtSelected();
    }

    /// <summary>Leads to where the step is bought and improved.</summary>
    private void Visit(SupplyStep step)
    {
        if (step.Machine is var (type, id))
        {
            EnableView(id, type);
            return;
        }
        if (step == SupplyStep.Warehouse) _warehouse.OpenWindow();
        else if (step.Fleet != TransportType.None) _transport.OpenAt(step.Fleet);
        else if (step == SupplyStep.Bushes) _fields?.Activate(BerryGenerationTabType.Fields);
        else _fields?.OpenAt(step == SupplyStep.Waterers ? _fields.Waterers : _fields.Pickers);
    }

    /// <summary>A site has its price over it instead.</summary>
    private void PointAtSelected()
    {
        if (_manufactureWindow.Activated && SelectedKind.Manufacturer(_selected.Id) is not null) _arrow.PointAt(_selected.Type, _selected.Id);
        else _arrow.Hide();
    }

    private void ShowSelected()
    {
        var (type, id) = _selected;
        var machine = SelectedKind.Manufacturer(id);
        var manager = machine is null ? null : _managers.GetManufacturerManager(machine.StringID);
        _manufactureWindow.Show(new MachineSheet(type, id, SelectedKind.PurchasePrice(id))
        {
            Figures = machine is null ? null : FiguresOf(machine, manager),
            Promise = machine is null ? SelectedKind.PromiseOf(id) : default,
            Manager = CardOf(manager),
            VipManager = CardOf(_vips.GetVipManagerByType(MedalManagers[(int)type])),
            InEventCity = _cityEvents.InEventCity,
            IsInLesson = _isInTutorial && type == ManufacturingType.Oven,
        });
    }

    private static HelperCard? CardOf(IManager? manager) => manager is null ? null : HelperCard.Of(manager);

    private MachineFigures FiguresOf(IProductManufacturer machine, IManager? manager)
    {
        // The income comes first: asking for it brings the machine's factors up to date.
        double income = machine.IncomePerMinute;
        var (seconds, nextSeconds) = (machine.ManufactureTime(machine.OptimizationLevel), machine.NextManufactureTime);
        var level = new UpgradeTrack(machine.Level, machine.PrevMacroStartLevel,
            machine.NextMacroStartLevel, machine.UpgradePrice, machine.IsMaxUpgradeLevel)
        {
            IsSought = _sought is (var levelGoal, false) && machine.Level < levelGoal,
            Gain = GainOfLevel(machine, machine.Level + 1, income),
            WayToGoal = WayToGoal(machine, income),
        };
        var speed = new UpgradeTrack(machine.OptimizationLevel, machine.PrevMacroStartOptimizationLevel, machine.NextMacroStartOptimizationLevel,
            machine.UpgradeOptimizationPrice, machine.IsMaxOptimizationLevel)
        {
            IsSought = _sought is (var speedGoal, true) && machine.OptimizationLevel < speedGoal,
            Demand = DemandOf(machine, manager),
            Gain = income * (seconds / nextSeconds - 1),
        };
        return new(income, seconds, machine.OptimizationUpgradeMacroLevel - 1, level, machine.NextLevelMacroMod, speed, ModsSummary.Of(machine))
        {
            Holdup = _holdup.Current,
            NextSeconds = nextSeconds,
        };
    }

    private static double GainOfLevel(IProductManufacturer machine, int level, double income) =>
        income * (machine.IncomeAtLevel(level, machine.OptimizationLevel) / machine.Income - 1);

    private static (double Gain, double Price) WayToGoal(IProductManufacturer machine, double income)
    {
        int goal = machine.NextMacroStartLevel;
        double price = 0;
        for (int level = machine.Level; level < goal; level++) price += machine.UpgradePriceAtLevel(level);
        return goal > machine.Level ? (GainOfLevel(machine, goal, income), price) : default;
    }

    private Phrase DemandOf(IProductManufacturer machine, IManager? manager)
    {
        if (machine.CanUpgradeOptimization || machine.IsMaxOptimizationLevel) return default;
        if (manager is null) return "optimize.vacant";
        int level = _managers.ManagerRequiredForOptimization(machine.StringID, machine.OptimizationUpgradeMacroLevel);
        return Phrase.Of("optimize.demand", Phrase.Of(manager.NameID), level);
    }
}
