using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A tank: it cooks one box of berries after the other into a capsule of syrup, and pays for each.</summary>
public sealed class SyrupCookingTankController : ProductManufacturer
{
    private const float TutorialSeconds = 8;

    private readonly BuildingsData _data;
    private readonly ManufacturerServices _services;
    private readonly RecyclingTankView _tankView;
    private readonly Action<int> _activateWindowView;
    private readonly TankStorage _tankBoxStorage, _capsuleStorage;
    private readonly GameTimeTimer _cooking;

    /// <summary>Seconds for the next capsule, and what they would be without the booster.</summary>
    private float _cookingTime, _cookingTimeWithoutSpeedMod;

    /// <summary>A capsule was cooking when the game was saved: it begins anew, but its box is used already.</summary>
    private bool _hasProductInProgress;

    /// <summary>Boxes of a delivery that is not over yet.</summary>
    private int _boxesArriving;

    /// <param name="activateWindowView">Opens the window of the tank with an id.</param>
    public SyrupCookingTankController(
        int id, BuildingsData data, BuildingsUpgradeData milestones,
        ManufacturerServices services, RecyclingTankView tankView, Action<int> activateWindowView)
        : base(id, data, milestones, services, new(VipManagerType.SyrupMedal, [data.BuildingID], PlayerOfficeItemEffectType.IncomeFactory))
    {
        _data = data;
        _services = services;
        _tankView = tankView;
        _activateWindowView = activateWindowView;
        _tankBoxStorage = new TankStorage(data.RawMaterialStorageCapacity);
        _capsuleStorage = new TankStorage(data.ProduceStorageCapacity);
        _cooking = new GameTimeTimer(EndCooking);
        SetNormalSpeed();
        services.VipManagers.GetVipManagerByType(VipManagerType.IncomeAndSpeed)?.AddOnManagerAnyStateChangeCallback(SetNormalSpeed);
    }

    public int CountBoxesInTank => _tankBoxStorage.CurrentLoad;

    public int CapsuleInStorage => _capsuleStorage.CurrentLoad;

    public override int AnalyticsItemNumber => Id == 0 ? 1 : 5;

    public override Vector3 ViewCameraPosition => _tankView.CameraPosition;

    public override bool LacksMaterial => !_cooking.IsRunning && !_hasProductInProgress && HasNoStock;

    public override bool LacksRoom => !_cooking.IsRunning && !_capsuleStorage.IsSpaceAvailable;

    public override bool HasNoStock => CountBoxesInTank == 0 && _capsuleStorage.IsSpaceAvailable;

    public override float ManufactureTimeWithoutSpeedMod => _cookingTimeWithoutSpeedMod;

    public override double IncomeWithoutSpeedMod => IncomePerMinuteWithoutSpeedMod / 60 * _cookingTime;

    /// <summary>Here a missing VIP manager counts as 1 and leaves the factors of the others alone.</summary>
    public override double IncomePerMinuteWithoutSpeedMod
    {
        get
        {
            UpdateMods();
            double income = PlainIncomePerMinute(Level, _cookingTimeWithoutSpeedMod) * ManagerMod * TradePostsMod * PlayerOfficeMod * TreesMod;
            for (int i = 0; i < VipManagers.Count; i++) income *= VipManagers[i]?.Effect1 ?? 1;
            return income;
        }
    }

    /// <summary>A tank knows its present time alone.</summary>
    public override float ManufactureTime(int optimizationLevel) => _cookingTime;

    public override float NextManufactureTime => _cookingTime * SecondsAt(OptimizationLevel + 1) / _cookingTimeWithoutSpeedMod;

    public override void ActivateWindowView() => _activateWindowView(Id);

    /// <summary>Goes on as it was saved; what is out of bounds is brought within them.</summary>
    public void Restore(SyrupTankSnapshot saved)
    {
        Level = Math.Clamp(saved.Level, 1, BuildingsData.MaxLevel);
        OptimizationLevel = Math.Clamp(saved.OptimizationLevel, 1, _data.MaximumOptimizationLevel);
        _hasProductInProgress = saved.HasProductInProgress;
        _tankBoxStorage.Load(Math.Max(saved.BoxesInTank, 0));
        _capsuleStorage.Load(Math.Max(saved.CapsuleInstorage, 0));
        if ((Level, OptimizationLevel, CountBoxesInTank, CapsuleInStorage)
            != (saved.Level, saved.OptimizationLevel, saved.BoxesInTank, saved.CapsuleInstorage))
            Journal.Warning($"The saved {StringID} was out of bounds, and is set right");
        SetNormalSpeed();
        ShowStock();
        _tankView.SetLevel(OptimizationUpgradeMacroLevel - 1, playAnimation: false, currentProgress: 0);
    }

    public SyrupTankSnapshot GetSnapshot() => new()
    {
        ID = Id,
        HasProductInProgress = _cooking.IsRunning || _hasProductInProgress,
        CapsuleInstorage = CapsuleInStorage,
        BoxesInTank = CountBoxesInTank + _boxesArriving,
        Level = Level,
        OptimizationLevel = OptimizationLevel,
    };

    public void Tick()
    {
        if (_cooking.IsRunning) _cooking.Tick();
        else if ((_hasProductInProgress || CountBoxesInTank > 0) && _capsuleStorage.IsSpaceAvailable) StartCooking();
    }

    /// <summary>A loader has set a box down. It belongs to the tank, but is not cooked before <see cref="AddBoxes"/>.</summary>
    public void ReceiveBox()
    {
        _boxesArriving++;
        ShowStock();
    }

    /// <summary>The delivery of so many boxes is over.</summary>
    public void AddBoxes(int count)
    {
        _boxesArriving -= count;
        _tankBoxStorage.Load(count);
    }

    /// <summary>False when there is none.</summary>
    public bool TakeCapsule()
    {
        if (CapsuleInStorage == 0) return false;
        _capsuleStorage.Take(1);
        ShowStock();
        return true;
    }

    public void SetTutorialSpeed() => _cookingTime = TutorialSeconds;

    /// <summary>Reckons the time for a capsule anew; one that is cooking keeps its own.</summary>
    public void SetNormalSpeed()
    {
        _cookingTimeWithoutSpeedMod = SecondsAt(OptimizationLevel);
        _cookingTime = _cookingTimeWithoutSpeedMod / SpeedMod;
    }

    protected override double LevelIncome(int level) => _data.BaseIncome * level + _data.IncomeMod;

    protected override void OnOptimized(int grade)
    {
        _tankView.SetLevel(grade, playAnimation: true, _cooking.Progress);
        SetNormalSpeed();
    }

    protected override void ShowManager(int figure) => _tankView.SetActiveManager(figure);

    /// <summary>Without the booster.</summary>
    private float SecondsAt(int optimizationLevel)
    {
        float saving = Math.Max(_data.ModPerformance * (optimizationLevel - 1), 0);
        float seconds = Math.Max(_data.BaseManufactureTime - saving, ShortestSeconds);
        return seconds / _services.VipManagers.GetVipMangerEffect2ByType(VipManagerType.IncomeAndSpeed);
    }

    private void StartCooking()
    {
        if (!_hasProductInProgress) _tankBoxStorage.Take(1);
        _hasProductInProgress = false;
        _cooking.Reset(_cookingTime);
        ShowStock();
        _tankView.StartCooking(_cookingTime, SpeedMod);
    }

    private void EndCooking()
    {
        _capsuleStorage.Load(1);
        ShowStock();
        double amount = Income;
        if (double.IsFinite(amount))
        {
            _services.SoftCurrency.EarnSoftCurrency("SyrupTank", "EndCooking", amount);
            _tankView.EnableMoneyEffect(amount);
        }
        else
        {
            Journal.Error($"{StringID} would have paid {amount}");
        }
        _services.Tasks.ProcessActiveTaskChange(TaskType.Produce, Progression.Product, "Product0", 1);
    }

    private void ShowStock() => _tankView.ShowStock(CountBoxesInTank + _boxesArriving, CapsuleInStorage);
}
