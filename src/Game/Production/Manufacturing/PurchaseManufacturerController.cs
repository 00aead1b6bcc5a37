using System.Numerics;

namespace Velmora.Game;

/// <summary>Sells the machines of one kind, lets them grow for money, and introduces each of them to the rest of the game.</summary>
public abstract class PurchaseManufacturerController : ControllerBase, IPurchaseManufacturer
{
    /// <summary>Analytics hear of every level that is a multiple of this.</summary>
    private const int ReportedLevels = 25;

    private const float CameraSeconds = .25f;

    [Inject] protected IManufacturingWindow _manufacturingWindow = null!;
    [Inject] protected IGetBuilding _getBuilding = null!;
    [Inject] protected IAnalyticsController _analytics = null!;
    [Inject] protected ICloudSave _cloudSave = null!;
    [Inject] private ICamera _cameraController = null!;
    [Inject] private IPrestige _prestige = null!;

    public abstract ManufacturingType ManufacturingType { get; }

    public abstract ProductType ProductType { get; }

    protected ManufacturerServices Services { get; private set; } = null!;

    protected StringKeyArray<BuildingsData> Buildings { get; set; } = null!;

    protected StringKeyArray<BuildingsUpgradeData> BuildingsUpgrade { get; set; } = null!;

    protected StringKeyArray<TierListData> TierListData { get; set; } = null!;

    /// <summary>The machines that are bought; the index of each is its id.</summary>
    protected abstract IReadOnlyList<ProductManufacturer> Machines { get; }

    public override void Init()
    {
        base.Init();
        Services = EntryPoint.DirectInjectNow<ManufacturerServices>();
    }

    public IProductManufacturer? Manufacturer(int id) => id < Machines.Count ? Machines[id] : null;

    public bool CanBePurchased(int id)
    {
        if (TierListData.TryGetValue(NameOf(id)) is not { } needed) return true;
        return _getBuilding.GetBuilding(needed.RequiredBuildingId).Level >= needed.RequiredBuildingLevel
            && (Services.CityEvents.InEventCity || _prestige.CurrentTier >= needed.RequiredPrestige);
    }

    public double PurchasePrice(int id) => Buildings[NameOf(id)].CostBuy;

    public abstract void PurchaseManufacturer(int id, bool isFromEquipmentWindow);

    public void UpgradeManufacturer(int id)
    {
        var machine = Machines[id];
        if (machine.IsMaxUpgradeLevel || !Services.SoftCurrency.SoftCurrencyPurchase(machine.UpgradePrice)) return;
        machine.UpgradeLevel();
        if (machine.Level % ReportedLevels == 0) _analytics.OnManufacturerUpgrade(machine.StringID, machine.Level, machine.OptimizationLevel);
        TellOfGrowth(machine);
        OnLevelBought(machine);
    }

    public void UpgradeManufacturerOptimization(int id)
    {
        var machine = Machines[id];
        if (!machine.CanUpgradeOptimization || !Services.SoftCurrency.SoftCurrencyPurchase(machine.UpgradeOptimizationPrice)) return;
        int look = machine.OptimizationUpgradeMacroLevel;
        machine.UpgradeOptimization();
        if (machine.OptimizationUpgradeMacroLevel > look) SaveEverywhere();
        _manufacturingWindow.UpdateInfoView(ManufacturingType, id);
        OnGrown(machine);
        var (task, progression) = Services.CityEvents.InEventCity
            ? (TaskType.Increase, Progression.Optimization) : (TaskType.Optimize, Progression.None);
        Services.Tasks.ProcessActiveTaskChange(task, progression, machine.StringID, 1);
    }

    public void CheatUpgrade(int id, int level)
    {
        Machines[id].CheatSetLevel(level);
        TellOfGrowth(Machines[id]);
    }

    public void CenterCameraOnManufacturer(int id) => _cameraController.SetPositionSmooth(CameraPositionOf(id), CameraSeconds);

    public abstract void Save();

    /// <summary>The machine's row in the tables, and its name among the buildings.</summary>
    protected abstract string NameOf(int id);

    protected abstract Vector3 CameraPositionOf(int id);

    /// <param name="figure">0 for no manager.</param>
    protected abstract void ShowManager(int id, int figure);

    /// <summary>Everything is new in the first tier and in the cities of events, so there nothing is marked.</summary>
    protected SiteState SiteOf(int id)
    {
        if (CanBePurchased(id)) return SiteState.ForSale;
        bool isComing = !Services.CityEvents.InEventCity && _prestige.CurrentTier > 1
            && TierListData.TryGetValue(NameOf(id))?.RequiredPrestige == _prestige.CurrentTier;
        return isComing ? SiteState.Coming : SiteState.Waiting;
    }

    /// <summary>The machine that must grow before this one is for sale, and how far.</summary>
    protected Phrase NeedOf(int id) => _prestige.RequiredBuildingIndexFor(ManufacturingType, id) is var (type, index, level)
        ? Phrase.Of("condition.open.pos", level, MachineTexts.NameOf(type, index)) : default;

    /// <summary>Builds a machine that has just been paid for.</summary>
    protected abstract ProductManufacturer Build(int id);

    /// <summary>A machine has a new level, or is faster.</summary>
    protected virtual void OnGrown(ProductManufacturer machine) { }

    protected virtual void OnLevelBought(ProductManufacturer machine) { }

    /// <summary>False, and nothing happens, when the player cannot pay or when it is not the next machine of its kind.</summary>
    protected bool TryPurchase(int id)
    {
        if (id != Machines.Count || !Services.SoftCurrency.SoftCurrencyPurchase(PurchasePrice(id))) return false;
        var machine = Build(id);
        SaveEverywhere();
        Services.Tasks.UpdateBuildingTask(machine.StringID);
        _analytics.OnManufacturePurchase(machine.AnalyticsItemNumber, machine.StringID, sendEvent: true);
        return true;
    }

    /// <summary>Closes the equipment window and shows the machine that was bought there.</summary>
    protected void ShowInsteadOfEquipment(int id)
    {
        ViewHolder.GetView<EquipmentWindow>()?.Close();
        CenterCameraOnManufacturer(id);
    }

    /// <summary>Registers an empty building for a machine that is not bought yet, and follows its manager.</summary>
    protected void Announce(int id)
    {
        _getBuilding.AddBuilding(new EmptyBuilding(NameOf(id), false, CameraPositionOf(id), OpenBuildingWindow).OverrideAnalyticsNumber(id));
        Services.Managers.GetManufacturerManager(NameOf(id))?.AddOnManagerAnyStateChangeCallback(() =>
        {
            _manufacturingWindow.UpdateInfoView(ManufacturingType, id);
            UpdateManager(id);
        });
    }

    /// <summary>Registers a machine in the place of its empty building, and unlocks its manager.</summary>
    protected void Introduce(ProductManufacturer machine)
    {
        Services.Managers.OnManufacturerPurchase(machine.StringID);
        _getBuilding.AddBuilding(machine);
        UpdateManager(machine.Id);
    }

    protected void OpenBuildingWindow(int id)
    {
        CenterCameraOnManufacturer(id);
        _manufacturingWindow.EnableView(id, ManufacturingType);
    }

    private void UpdateManager(int id) => ShowManager(id, Services.Managers.FigureAt(NameOf(id), id));

    private void TellOfGrowth(ProductManufacturer machine)
    {
        _getBuilding.UpgradeBuilding(machine);
        Services.Tasks.UpdateBuildingTask(machine.StringID);
        _manufacturingWindow.UpdateInfoView(ManufacturingType, machine.Id);
        OnGrown(machine);
    }

    private void SaveEverywhere()
    {
        Save();
        _cloudSave.SaveOnCloud();
    }
}
