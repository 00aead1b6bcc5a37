/*
 * Runs one stage of the production lines for a subclass that supplies the views and creates the
 * machines. Game data, database and injected services must be in place before Init, which prepares
 * the view of each line and rebuilds saved machines through Add; Build uses the same Add for a new
 * one. Tick then drives the bought machines, and Save turns them into snapshots. When a crane of
 * the next stage has taken a product from a stack, TakeFromStorage follows with its picture. All
 * of this shares one list of machines, whose index is the line's id.
 */
using System.Collections;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The machines of one stage, one for each production line: it builds, ticks and saves them, and hands their products on.</summary>
public abstract class ProductManufacturerController<T>(MachineKind kind)
    : PurchaseManufacturerController, IManufacturingLineBehaviour, IGameDataConsumer, IDatabaseUser, ISavable, IResetEventData where T : Manufacturer
{
    protected const string CheatTabName = "Manufacturers";

    protected static readonly Colour CheatColour = new(0, 255, 255);

    /// <summary>For each half of a panel's way onto a loader; lighter products are quicker.</summary>
    private const float SecondsPerWeight = .2f;

    /// <summary>So many products lie at the first machine after the cheat.</summary>
    private const int CheatedProducts = 9;

    [Inject] protected LocationView _getManufacturerView = null!;
    [Inject] protected IAddCheatTab _cheats = null!;
    [Inject] private IGetManufacturer _lines = null!;

    protected readonly List<T> _entityContainer = [];

    private DbValue<ManufacturerSnapshots?> _manufacturerSnapshots = null!;
    private IReadOnlyList<string> _gddIdMappings = [];
    /// <summary>
    /// One id for each line, bought or not. It stays empty when Init finds no town, and Save takes
    /// that as its sign to write nothing.
    /// </summary>
    private int[] _ids = [];

    public Type ContainerType => typeof(BuildingsDataContainer);

    public override ManufacturingType ManufacturingType => kind.Type;

    public override ProductType ProductType => kind.Product;

    public virtual void AcquireGameData(IPartialGameDataContainer container)
    {
        var data = (BuildingsDataContainer)container;
        Buildings = data.Buildings;
        BuildingsUpgrade = data.BuildingsUpgrade;
        TierListData = data.TierListData;
    }

    public void AcquireDatabase(IDataBase db)
    {
        _manufacturerSnapshots = new(db, kind.SnapshotsKey, null, SaveType.CityDependent);
    }

    public override void Init()
    {
        base.Init();
        // The position of a name in this list is the line's id, and the name is the key into both
        // building tables. The current city event decides which names apply.
        _gddIdMappings = CommonData.EventDependentGdId(kind.Type, Services.CityEvents.CurrentCityEvent);
        // A scene without a town has no place for machines.
        if (!_getManufacturerView.Exists()) return;
        _ids = [.. Enumerable.Range(0, _gddIdMappings.Count)];
        string cheat = $"Fill {GetType().Name.Replace("Controller", "", StringComparison.Ordinal)}finish storage";
        _cheats.RegisterTab(new CheatTab(CheatTabName, new ButtonCheatItem(cheat, FillFinishedProductStorage, CheatColour)));
        // Each view is set up first, bought or not, because Add below switches the views of saved
        // machines to their bought state.
        foreach (int id in _ids)
        {
            ViewOf(id).Init(PurchasePrice(id), NeedOf(id));
            Announce(id);
        }

        var saved = new SavedMachines(kind, [.. _gddIdMappings.Select(name => Buildings[name])]);
        foreach (var snapshot in saved.Read(_manufacturerSnapshots.Value)) Add(snapshot.ID, snapshot);
    }

    public override void Tick()
    {
        foreach (var machine in _entityContainer) machine.Tick();
        // The count of bought machines is also the first id still for sale: with one of three
        // lines bought, machine 0 ticks and views 1 and 2 show their sites.
        for (int id = _entityContainer.Count; id < _ids.Length; id++) ViewOf(id).ShowBuildingPlatform(SiteOf(id));
    }

    public override void PurchaseManufacturer(int id, bool isFromEquipmentWindow)
    {
        // TryPurchase has done the buying by now; the rest only serves a purchase made from the
        // equipment window.
        if (!TryPurchase(id) || !isFromEquipmentWindow) return;
        ShowInsteadOfEquipment(id);
        AudioController.CallMultipleTriggers(AudioController.AnyButtonClickTrigger, AudioController.BuyButtonClickTrigger);
    }

    public IReadOnlyList<int> GetStorageToTakeList() => _ids;

    /// <summary>
    /// A line without a machine counts as empty, so the next stage's crane waits there instead of
    /// failing on a missing stack.
    /// </summary>
    public int ItemsInStorage(int id) => GetFinishedProductStorage(id)?.CurrentLoad ?? 0;

    public IFinishedProductStorage? GetFinishedProductStorage(int id) => id < _entityContainer.Count ? _entityContainer[id].Products : null;

    public Pose? GetProductViewToTake(int id) => ViewOf(id).GetProduceViewToTake();

    /// <summary>Moves only the pictures: the caller has taken the products out of the machine's stack already.</summary>
    public void TakeFromStorage(
        int count, int id, ManufacturingLoaderView? loaderView, Action? loadCallBack, Action? onEach, bool instant = false,
        IReadOnlyList<FinishedProduct>? toTake = null)
    {
        if (id >= _entityContainer.Count)
        {
            // The callback runs even without a machine, so a caller that waits for it can go on.
            loadCallBack?.Invoke();
            return;
        }
        // Loaded products wait twice, before and after they appear on the loader: a weight of 2
        // gives two pauses of .4 seconds. An instant transfer has no timed wait.
        var pause = instant ? null : Wait.Seconds(FinishedProductStorage.ConvertCountToWeight(1, kind.Product) * SecondsPerWeight);
        ViewOf(id).Run(HandOver(ViewOf(id)));

        IEnumerator HandOver(ManufacturerView view)
        {
            // A given list overrules the count, and its products are looked up one by one; without
            // a list the view chooses which to give.
            for (int i = 0; i < (toTake?.Count ?? count); i++)
            {
                var product = toTake is null ? view.TakeFinishedProduct() : view.TakeFinishedProduct(toTake[i]);
                yield return pause;
                // Without a loader, as when a crane grabs the product, the picture has left the
                // stack and nothing more is due: onEach is skipped, but loadCallBack still runs
                // after the loop.
                if (loaderView is null || product is null) continue;
                PutOn(loaderView, product, toTake is null ? "COUNT" : "TO TAKE");
                onEach?.Invoke();
                yield return pause;
            }
            loadCallBack?.Invoke();
        }
    }

    public override void Save()
    {
        // Without a town nothing was restored, and what is saved stays as it is.
        if (_ids.Length == 0) return;
        _manufacturerSnapshots.Save(new ManufacturerSnapshots { Snapshots = [.. _entityContainer.Select(static machine => machine.GetSnapshot())] });
    }

    public void Reset() => _manufacturerSnapshots.Reset();

    /// <summary>
    /// Writes null under the type of the event that starts, whereas Reset names no type.
    /// </summary>
    public void ResetEventData(ICityEvent startedEvent) => _manufacturerSnapshots.SaveIn(startedEvent.Type, null);

    protected override IReadOnlyList<ProductManufacturer> Machines => _entityContainer;

    protected abstract ManufacturerView ViewOf(int id);

    protected abstract T CreateManufacturer(MachineSetup setup);

    protected override string NameOf(int id) => _gddIdMappings[id];

    protected override Vector3 CameraPositionOf(int id) => ViewOf(id).CameraPosition;

    protected override void ShowManager(int id, int figure) => ViewOf(id).SetActiveManager(figure);

    protected override ProductManufacturer Build(int id) => Add(id, snapshot: null);

    private T Add(int id, ManufacturerSnapshot? snapshot)
    {
        var machine = CreateManufacturer(new(id, kind, Buildings[NameOf(id)], BuildingsUpgrade[NameOf(id)], Services, _lines, OpenBuildingWindow));
        // Restoring comes before the machine joins the list and is introduced, so both already see
        // its saved levels and stack.
        if (snapshot is not null) machine.Restore(snapshot);
        // Only a new machine plays the purchase animation; one from a save simply stands there.
        ViewOf(id).BuyManufacture(playAnimation: snapshot is null);
        _entityContainer.Add(machine);
        Introduce(machine);
        return machine;
    }

    /// <summary>A loader's view refuses a product when it still shows others that are gone; those make way.</summary>
    private static void PutOn(ManufacturingLoaderView loader, FinishedProduct product, string origin)
    {
        if (loader.AddProduct(product)) return;
        string message = $"FATAL EXCEPTION: PRODUCT NOT LOADED! HANDLED BY FLUSHING. LOG FROM {origin}";
        Journal.Error(message);
        Platform.CrashReporting.Report(message, new InvalidOperationException(message));
        loader.FlushStorage();
        loader.AddProduct(product);
    }

    private void FillFinishedProductStorage()
    {
        // Only the first line is filled, and nothing happens before its machine is bought. Stack
        // ignores the capacity, so the loop reaches nine even on a smaller stack: four products
        // get five more, and nine or more stay as they are.
        if (_entityContainer is not [var first, ..]) return;
        while (first.Products.CurrentLoad < CheatedProducts) first.Stack(first.NewProduct());
    }
}
