/*
 * Keeps the syrup tanks, from purchase and saving to the boxes brought in and the capsules
 * fetched. AcquireDatabase sets the names and AcquireGameData the building data; Init needs both
 * to restore the tanks or to give the first one. Each tank, restored, given or bought, comes into
 * being in AddTank. Loaders ask for room and stock by tank number, then AddToStorage or
 * TakeFromStorage runs a coroutine on that tank's view. During two tutorial steps, changes of
 * speed are held back.
 */
using System.Collections;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Keeps the two syrup tanks: the first is a gift, the second is for sale. To the loaders both are one store.</summary>
public sealed class RecyclingController :
    PurchaseManufacturerController, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, ISyrupTankStorages, ISyrupTanksController,
    ITutorialControlled, IRecyclingStatistics
{
    /// <summary>When the first tank reaches it, the shop makes its offers for events.</summary>
    private const int OffersLevel = 25;

    /// <summary>Seconds for a box off a loader, and after the last one; for a capsule onto a loader, and again after each.</summary>
    private const double BoxPace = .2, AfterBoxes = .5, CapsulePace = .5;

    /// <summary>Of two equal tanks the first gets the boxes, and the second gives the capsules.</summary>
    private static readonly int[] _storagesListIn = [0, 1], _storagesListOut = [1, 0];

    [Inject] private IShopController _shopController = null!;
    [Inject] private LocationView? _locationView = null;

    /// <summary>
    /// A tank's place in the list is its ID, so tanks are only added at the end and none is taken
    /// out.
    /// </summary>
    private readonly List<SyrupCookingTankController> _tanks = [];
    private DbValue<RecyclingSnapshot?> _recyclingSnapshot = null!;
    private IReadOnlyList<string> _names = [];

    /// <summary>So many boxes are brought to a tank at most.</summary>
    private int _tankBoxMaxCount;

    private bool _isInTutorial;

    public Type ContainerType => typeof(RecyclingDataContainer);

    public override ManufacturingType ManufacturingType => ManufacturingType.Recycling;

    public override ProductType ProductType => ProductType.Capsule;

    public IReadOnlyList<IProductManufacturer> SyrupTanks => _tanks;

    protected override IReadOnlyList<ProductManufacturer> Machines => _tanks;

    public void AcquireDatabase(IDataBase db)
    {
        _recyclingSnapshot = new(db, "recycling.snapshot", null, SaveType.CityDependent);
        // The names depend on the event of the current city. NameOf reads them, so this has to run
        // before Init.
        _names = CommonData.EventDependentGdId(ManufacturingType, db.CurrentCityEvent);
    }

    public void AcquireGameData(IPartialGameDataContainer container)
    {
        var data = (RecyclingDataContainer)container;
        Buildings = data.Buildings;
        BuildingsUpgrade = data.BuildingsUpgrade;
        TierListData = data.TierListData;
        // The one limit, read from "syrup1", holds for both tanks.
        _tankBoxMaxCount = Buildings["syrup1"].RawMaterialStorageCapacity;
    }

    public override void Init()
    {
        base.Init();
        if (_locationView is null) return;
        Services.SpeedMod.SetOnSpeedModChange(OnSpeedChanged);
        // Both sites get their buy button, before it is known which tanks the save holds; AddTank
        // then marks the built ones.
        for (int id = 0; id < MachinePlan.Tanks; id++)
        {
            ViewOf(id).InitializeBuyButton(PurchasePrice(id), NeedOf(id));
            Announce(id);
        }
        // At most as many as there are sites. IDs follow from the order, and a null entry still
        // makes a new tank, so those after it keep their numbers.
        foreach (var saved in _recyclingSnapshot.Value?.Snapshots?.Take(MachinePlan.Tanks) ?? []) AddTank(saved, playAnimation: false);
        // The gift: without a saved tank the first one is there from the start, unpaid and without
        // animation.
        if (_tanks.Count == 0) AddTank(null, playAnimation: false);
    }

    public override void Tick()
    {
        foreach (var tank in _tanks) tank.Tick();
        // Only while the second tank is missing. In a place without a location there are no tanks
        // at all, so the missing view is not touched.
        if (_tanks.Count == 1) ViewOf(1).ShowBuildingPlatform(SiteOf(1));
    }

    public override void Save()
    {
        // With no tanks nothing is written, and the earlier save stays.
        if (_tanks.Count > 0) _recyclingSnapshot.Save(new() { Snapshots = [.. _tanks.Select(static tank => tank.GetSnapshot())] });
    }

    public void Reset() => _recyclingSnapshot.Reset();

    public void ResetEventData(ICityEvent startedEvent) => _recyclingSnapshot.SaveIn(startedEvent.Type, null);

    public override void PurchaseManufacturer(int id, bool isFromEquipmentWindow)
    {
        if (_tanks.Count == MachinePlan.Tanks) return;
        bool isBought = TryPurchase(id);
        // The click sounds whether or not the purchase succeeds, but not when all tanks are
        // already there.
        AudioController.CallMultipleTriggers(AudioController.AnyButtonClickTrigger, AudioController.BuyButtonClickTrigger);
        if (isBought && isFromEquipmentWindow) ShowInsteadOfEquipment(id);
    }

    public void EnableTutorial(TutorialStep stepName)
    {
        if (stepName is not (TutorialStep.HireBerryTruck or TutorialStep.UpgradeTank)) return;
        // From here on OnSpeedChanged does nothing, so a change of speed cannot undo the
        // tutorial's pace.
        _isInTutorial = true;
        if (stepName == TutorialStep.HireBerryTruck) _tanks[0].SetTutorialSpeed();
    }

    public void DisableTutorial(TutorialStep stepName)
    {
        if (!_isInTutorial) return;
        // Cleared first, because OnSpeedChanged returns at once while it is set. The call then
        // brings all tanks back to normal speed.
        _isInTutorial = false;
        OnSpeedChanged();
    }

    public IReadOnlyList<int> GetStorageToAddList() => _storagesListIn;

    public IReadOnlyList<int> GetStorageToTakeList() => _storagesListOut;

    /// <summary>
    /// Never below 0, even when a tank holds more than the limit: with a limit of 10 and 12 boxes
    /// it gives 0. A tank that is not bought has no room, so loaders pass it by.
    /// </summary>
    public int GetStorageAvailableSpace(int id) => id < _tanks.Count ? Math.Max(_tankBoxMaxCount - _tanks[id].CountBoxesInTank, 0) : 0;

    public int ItemsInStorage(int id) => id < _tanks.Count ? _tanks[id].CapsuleInStorage : 0;

    /// <summary>
    /// No queue here, unlike depot and pit: several loaders can be served at the same time.
    /// </summary>
    public void AddToStorage(int count, int id, TankStorageLoaderView? transportView, Action? unloadCallBack, Action? onEachUnload) =>
        ViewOf(id).Run(DeliverBoxes(count, _tanks[id], transportView!, unloadCallBack, onEachUnload));

    public void TakeFromStorage(
        int count, int id, TankToPitLoaderView? loaderView, Action? loadCallBack,
        Action? onEach, bool instant = false, IReadOnlyList<FinishedProduct>? toTake = null) =>
        ViewOf(id).Run(HandOutCapsules(count, _tanks[id], loaderView!, loadCallBack, onEach));

    protected override string NameOf(int id) => _names[id];

    protected override Vector3 CameraPositionOf(int id) => ViewOf(id).CameraPosition;

    protected override void ShowManager(int id, int figure) => ViewOf(id).SetActiveManager(figure);

    protected override ProductManufacturer Build(int id) => AddTank(null, playAnimation: true);

    protected override void OnLevelBought(ProductManufacturer machine)
    {
        // Asks for exactly this level of the first tank, so levels above it do not start the
        // offers again.
        if (machine is not { Id: 0, Level: OffersLevel }) return;
        _shopController.StartEventSpecialOfferTimer();
        _shopController.TriggerEventStartOffer();
    }

    private RecyclingTankView ViewOf(int id) => _locationView!.GetRecyclingTankView(id);

    private SyrupCookingTankController AddTank(SyrupTankSnapshot? saved, bool playAnimation)
    {
        // The next free place becomes the ID, whichever ID the caller of Build has asked for. It
        // has to be read before the tank is added.
        int id = _tanks.Count;
        var tank = new SyrupCookingTankController(id, Buildings[NameOf(id)], BuildingsUpgrade[NameOf(id)], Services, ViewOf(id), OpenBuildingWindow);
        ViewOf(id).SetBuilt(true, playAnimation);
        // Restored before it joins the list and is introduced, so that others meet it with its
        // saved state.
        if (saved is not null) tank.Restore(saved);
        _tanks.Add(tank);
        Introduce(tank);
        _locationView!.SetIsSecondTankBuilt(_tanks.Count > 1);
        return tank;
    }

    private void OnSpeedChanged()
    {
        if (_isInTutorial) return;
        foreach (var tank in _tanks) tank.SetNormalSpeed();
    }

    private static IEnumerator DeliverBoxes(
        int count, SyrupCookingTankController tank, TankStorageLoaderView loader, Action? onUnloaded, Action? onEach)
    {
        for (int i = 0; i < count; i++)
        {
            // Tank, loader and onEach change in one step, so between two boxes each is on one side
            // only.
            tank.ReceiveBox();
            loader.RemoveCargo();
            onEach?.Invoke();
            yield return Wait.Seconds(BoxPace);
        }
        yield return Wait.Seconds(AfterBoxes);
        // The whole load is handed over once more as a number, after the last box and a pause: for
        // 3 boxes that is 3 × .2 + .5 = 1.1 seconds after the start. The loader is released only
        // then.
        tank.AddBoxes(count);
        onUnloaded?.Invoke();
    }

    /// <summary>Ends early when another loader has taken the capsules meanwhile.</summary>
    private IEnumerator HandOutCapsules(int count, SyrupCookingTankController tank, TankToPitLoaderView loader, Action? onLoaded, Action? onEach)
    {
        // The count is tested first, so no capsule is taken beyond it. TakeCapsule both takes one
        // and tells whether there was one, which keeps two loaders from getting the same capsule.
        for (int i = 0; i < count && tank.TakeCapsule(); i++)
        {
            onEach?.Invoke();
            ViewOf(tank.Id).HandOver(loader.Pose, CapsulePace);
            yield return Wait.Seconds(CapsulePace);
            // The loader shows the capsule only when its jump is over. With the pause after it,
            // each capsule takes 2 × .5 = 1 second.
            loader.Load();
            yield return Wait.Seconds(CapsulePace);
        }
        // Called even when no capsule was left, so the loader does not wait for ever.
        onLoaded?.Invoke();
    }
}
