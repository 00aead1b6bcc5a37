using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A machine of a production line: it takes something in, works on it, pays, and stacks what it has made.</summary>
public abstract class Manufacturer(MachineSetup setup, ManufacturerView view)
    : ProductManufacturer(setup.Id, setup.Data, setup.Milestones, setup.Services, HelpersOf(setup))
{
    private const float TutorialSeconds = 10, SecondsSavedByOptimization = .5f;

    /// <summary>Seconds that the first load may take before a step counts as slow.</summary>
    private const double FirstLoad = 60;

    private static readonly PlayerOfficeItemEffectType[] LineEffects =
        [PlayerOfficeItemEffectType.IncomeLine1, PlayerOfficeItemEffectType.IncomeLine2, PlayerOfficeItemEffectType.IncomeLine3];

    /// <summary>Null until its first production in this scene.</summary>
    private GameTimeTimer? _timer;

    /// <summary>When it was bought, if that was in this scene.</summary>
    private double _bought = Clock.Time;
    private bool _isInTutorial;

    public MachineState CurrentState { get; protected set; }

    /// <summary>Raw material has been taken in, and what becomes of it is not on the stack yet.</summary>
    public bool HasProductInProgress { get; protected set; }

    public IFinishedProductStorage Products { get; } = new FinishedProductStorage { Capacity = setup.Data.ProduceStorageCapacity };

    public override int AnalyticsItemNumber => setup.Kind.FirstAnalyticsNumber + Id;

    public override Vector3 ViewCameraPosition => view.CameraPosition;

    public override bool LacksMaterial => CurrentState == MachineState.IdleState && !HasProductInProgress && HasNoStock
        && (_timer is not null || Clock.Time - _bought > FirstLoad);

    public override bool LacksRoom => CurrentState is MachineState.IdleState or MachineState.UnloadingState && !HasRoom;

    public override bool HasNoStock => HasRoom && !HasRawMaterial;

    public override float ManufactureTimeWithoutSpeedMod => _isInTutorial ? TutorialSeconds : Shorten(RowSeconds(OptimizationLevel), speed: 1);

    public override double IncomePerMinuteWithoutSpeedMod =>
        PlainIncomePerMinute(Level, ManufactureTimeWithoutSpeedMod)
        * setup.Services.Managers.GetManufacturerManagerModifier(StringID)
        * setup.Services.TradePosts.GetTradePostEffectValue(ParkTradePostEffectType.Income, StringID)
        * setup.Services.VipManagers.GetVipMangerEffect1ByType(VipManagerType.IncomePositions);

    public override double IncomeWithoutSpeedMod => IncomePerMinuteWithoutSpeedMod / 60 * ManufactureTimeWithoutSpeedMod;

    public override float ManufactureTime(int optimizationLevel) =>
        _isInTutorial ? TutorialSeconds : Shorten(PlainSeconds(optimizationLevel), SpeedMod);

    public override void ActivateWindowView() => setup.OpenWindow(Id);

    public void SetTutorialMode(bool value) => _isInTutorial = value;

    public virtual void Tick()
    {
        switch (CurrentState)
        {
            case MachineState.IdleState when HasRoom && (HasProductInProgress || HasRawMaterial): StartLoading(); break;
            case MachineState.ManufacturingState when _timer is null: StartWork(); break;
            case MachineState.ManufacturingState: _timer.Tick(); break;
        }
    }

    /// <summary>Puts a product on the stack, whether there is room or not.</summary>
    public void Stack(FinishedProduct product)
    {
        Products.Load(product);
        view.AddFinishedProduct(product);
    }

    /// <summary>A product of its kind, marked with its levels.</summary>
    public FinishedProduct NewProduct() => new(setup.Kind.Product, Id, Level, OptimizationLevel);

    public virtual ManufacturerSnapshot GetSnapshot() => new()
    {
        ID = Id,
        StateName = CurrentState.ToString().ToLowerInvariant(),
        HasProductsInProgress = HasProductInProgress,
        StoredFinishedProduct = Products.GetArray(),
        Level = Level,
        OptimizationLevel = OptimizationLevel,
    };

    /// <summary>Work that was under way begins anew with the first tick, when the rest of the game has started too.</summary>
    /// <param name="snapshot">As <see cref="SavedMachines"/> has checked it.</param>
    public virtual void Restore(ManufacturerSnapshot snapshot)
    {
        _bought = double.NegativeInfinity;
        Level = snapshot.Level;
        OptimizationLevel = snapshot.OptimizationLevel;
        HasProductInProgress = snapshot.HasProductsInProgress;
        var state = SavedMachines.StateOf(snapshot);
        CurrentState = state == MachineState.LoadingState ? MachineState.ManufacturingState : state;
        view.UpdateGrade(OptimizationUpgradeMacroLevel - 1, playAnimation: false, currentProgress: 0);
        foreach (var product in snapshot.StoredFinishedProduct!) Stack(product);
    }

    protected abstract bool HasRawMaterial { get; }

    protected virtual bool HasRoom => Products.IsSpaceAvailable;

    /// <summary>Takes raw material out of its store at once, and calls back when it is inside the machine.</summary>
    protected abstract void TakeIn(Action onLoaded);

    /// <summary>The time of a production is over.</summary>
    protected abstract void FinishWork();

    /// <summary>For one production, before anything speeds it up.</summary>
    protected virtual float PlainSeconds(int optimizationLevel) => RowSeconds(optimizationLevel);

    protected virtual void StartWork()
    {
        CurrentState = MachineState.ManufacturingState;
        float seconds = ManufactureTime(OptimizationLevel);
        _timer ??= new GameTimeTimer(FinishWork);
        _timer.Reset(seconds);
        view.StartWork(seconds, SpeedMod);
    }

    protected void Earn(double amount)
    {
        Pay(amount);
        view.EnableMoneyEffect(amount);
    }

    /// <summary>Stacks a new product and counts it for the tasks; what no machine takes further also counts as a finished one.</summary>
    protected void Deliver(Colour? colour = null)
    {
        var product = NewProduct();
        if (colour is { } tint) product.Color = tint;
        Stack(product);
        setup.Services.Tasks.ProcessActiveTaskChange(TaskType.Produce, Progression.Product, setup.Kind.ProductTask, 1);
        if (!LineHas(setup.Kind.Type + 1)) setup.Services.Tasks.ProcessActiveTaskChange(TaskType.Produce, Progression.Product, "Product", 1);
    }

    protected void Rest()
    {
        HasProductInProgress = false;
        CurrentState = MachineState.IdleState;
    }

    protected override double IncomePerMinuteAtLevel(int level, int optimizationLevel)
    {
        UpdateMods();
        bool usesAllMods = !setup.Services.CityEvents.InEventCity || setup.Kind.Type == ManufacturingType.Tempering;
        return (usesAllMods ? OverallMod : EventCityMod()) * PlainIncomePerMinute(level, ManufactureTime(optimizationLevel));
    }

    protected override void OnOptimized(int grade) => view.UpdateGrade(grade, playAnimation: true, _timer?.Progress ?? 0);

    protected override void ShowManager(int figure) => view.SetActiveManager(figure);

    private static IncomeHelpers HelpersOf(MachineSetup setup) =>
        new(setup.Kind.MedalManager, [setup.Data.BuildingID, $"line{setup.Id + 1}"], PlayerOfficeItemEffectType.IncomeFactory, LineEffects[setup.Id]);

    private void StartLoading()
    {
        CurrentState = MachineState.LoadingState;
        bool isLoaded = HasProductInProgress;
        HasProductInProgress = true;
        if (isLoaded) StartWork();
        else TakeIn(StartWork);
    }

    private double EventCityMod()
    {
        double mod = ManagerMod;
        for (var later = setup.Kind.Type + 1; later <= ManufacturingType.Tempering; later++)
            if (LineHas(later)) mod *= MachineKind.LaterMachineMod;
        return mod;
    }

    private bool LineHas(ManufacturingType type) =>
        type <= ManufacturingType.Tempering && setup.Lines.GetManufactureController(type).Manufacturer(Id) is not null;

    private float RowSeconds(int optimizationLevel) => setup.Data.BaseManufactureTime - SecondsSavedByOptimization * (optimizationLevel - 1);

    private float Shorten(float seconds, float speed) =>
        Math.Max(seconds / setup.Services.VipManagers.GetVipMangerEffect2ByType(VipManagerType.IncomeAndSpeed) / speed, ShortestSeconds);
}
