using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A field: its bushes, and the boxes that wait at its edge for a truck.</summary>
public sealed class BerryFieldController : IFieldController
{
    private const int BushCount = 42;

    /// <summary>Seconds from the truck's arrival until it stands under the crane.</summary>
    private const float ParkingTime = .1f;

    private readonly FieldsView _fieldsView;
    private readonly FieldEffects _effects;
    private readonly ITaskBehaviour _taskBehaviour;
    private readonly int _fieldStorageCapacity;
    private readonly FieldWorker.BerryFree _onPicked, _onWatered;

    /// <param name="tree">What grows on a field that was never saved.</param>
    public BerryFieldController(
        int id, FieldSnapshot? saved, TreeParametersData tree, BerryGenerationDataContainer data, FieldsView fieldsView, FieldEffects effects,
        ITaskBehaviour taskBehaviour)
    {
        Id = id;
        _fieldsView = fieldsView;
        _effects = effects;
        _taskBehaviour = taskBehaviour;
        _onPicked = OnPicked;
        _onWatered = OnWatered;
        _fieldStorageCapacity = data.FieldStorageCapacity;
        CountInStorage = Math.Max(saved?.BoxesInStorage ?? 0, 0);
        fieldsView.AddField(id);
        View.SetBoxesCount(CountInStorage);

        var bushes = saved?.BushesSnapShots?.Snapshots ?? [];
        BerryBushControllers = new BerryBushController[BushCount];
        for (int i = 0; i < BushCount; i++)
        {
            var bush = bushes.ElementAtOrDefault(i);
            BerryBushControllers[i] = new BerryBushController(
                i, id, data.FindTree(bush?.CurrentBushModelID) ?? tree,
                data.FindTree(bush?.NewBushModelID), fieldsView.GetBushView(id, i), effects, bush);
            BerryBushControllers[i].BushStateChangedEvent += _ => AnyBushStateChange?.Invoke();
        }
        var settled = Array.Find(BerryBushControllers, static bush => bush.NewTreeParameters is null);
        CurrentTreeParameters = settled?.CurrentTreeParameters ?? BerryBushControllers[0].NewTreeParameters!;
    }

    /// <summary>A bush is dry, and no worker is there yet.</summary>
    public event Action<IBush, FieldWorker.BerryFree>? NeedWateringEvent;

    /// <summary>A bush is ripe, and no worker is there yet.</summary>
    public event Action<IBush, FieldWorker.BerryFree>? FullBushEvent;

    public event Action? AnyBushStateChange;

    public int Id { get; }

    /// <summary>What the player chose last; each bush follows when it is watered.</summary>
    public TreeParametersData CurrentTreeParameters { get; private set; }

    public BerryBushController[] BerryBushControllers { get; }

    public int CountInStorage { get; private set; }

    public bool HasFreeSpace => CountInStorage < _fieldStorageCapacity;

    private FieldView View => _fieldsView.Fields[Id];

    // ---------- what the panel shows ----------

    public int GetBushesWithBerriesCount() => BerryBushControllers.Count(static bush => bush.BushState == BerryBushState.Full);

    public int GetGrowingBushesCount() =>
        BerryBushControllers.Count(static bush => bush.BushState is BerryBushState.WateredGrow1 or BerryBushState.WateredGrow2);

    public int GetDryBushesCount() => BerryBushControllers.Count(static bush => bush.BushState == BerryBushState.NeedWatering);

    /// <summary>Seconds from watered to ripe, for a bush that is watered now.</summary>
    public int GetBushesGrowthTime() => (int)_effects.GrowthTime(CurrentTreeParameters);

    public float ActualWorkingTime(float processingTime) => _effects.PickingTime(CurrentTreeParameters, processingTime);

    // ---------- every frame ----------

    /// <summary>Offers a ripe bush to the pickers, if there is room for its box. False when no bush is ripe.</summary>
    public bool TakeBerry()
    {
        if (Find(static bush => bush.IsFree && bush.BushState == BerryBushState.Full) is not { } ripe) return false;
        if (HasFreeSpace) FullBushEvent?.Invoke(ripe, _onPicked);
        return true;
    }

    /// <summary>Fetches a box that was left at its bush.</summary>
    public void UnloadBush()
    {
        if (!HasFreeSpace || Find(static bush => bush.IsAwaitingUnload) is not { } waiting) return;
        AddBoxToStorage();
        waiting.BerryBushView.SetBerryBoxActive(false);
        waiting.SetParameters(BerryBushesParameters.Free);
    }

    /// <summary>Lets all bushes grow, and offers a dry one to those who water.</summary>
    public void BushGrowing()
    {
        foreach (var bush in BerryBushControllers) bush.Grow();
        if (Find(static bush => bush.IsFree && bush.BushState == BerryBushState.NeedWatering) is { } dry) NeedWateringEvent?.Invoke(dry, _onWatered);
    }

    // ---------- now and then ----------

    public void UpdateBushModels(TreeParametersData tree)
    {
        CurrentTreeParameters = tree;
        foreach (var bush in BerryBushControllers) bush.SetNewModelData(tree);
    }

    /// <summary>All bushes become this tree at once, and wait for water.</summary>
    public void CheatUpdateBushModels(TreeParametersData tree)
    {
        CurrentTreeParameters = tree;
        foreach (var bush in BerryBushControllers) bush.CheatReplant(tree);
    }

    /// <summary>Look for room first.</summary>
    public void AddBoxToStorage()
    {
        CountInStorage++;
        _fieldsView.AddBoxesToStorage(Id);
    }

    /// <summary>Lets the crane put boxes on a truck, one after the other, as long as there are any.</summary>
    public void GetBoxesFromStorage(int count, BerryTruckView truck, Action? onLoaded, Action? onEach) =>
        _fieldsView.Run(Load(count, truck, onLoaded, onEach));

    public FieldSnapshot GetSnapshot() => new()
    {
        ID = Id,
        BoxesInStorage = CountInStorage,
        BushesSnapShots = new BushesSnapshots { Snapshots = [.. BerryBushControllers.Select(static bush => bush.GetSnapshot())] },
    };

    private BerryBushController? Find(Predicate<BerryBushController> test) => Array.Find(BerryBushControllers, test);

    /// <summary>False when the box finds no room and stays at the bush.</summary>
    private bool OnPicked(IBush bush)
    {
        BerryBushControllers[bush.Id].BeginGrow();
        if (!HasFreeSpace) return false;
        AddBoxToStorage();
        _taskBehaviour.ProcessActiveTaskChange(TaskType.TreesPick, Progression.Product, "Pick", 1);
        return true;
    }

    private bool OnWatered(IBush bush)
    {
        _taskBehaviour.ProcessActiveTaskChange(TaskType.TreesWater, Progression.Product, "Water", 1);
        BerryBushControllers[bush.Id].OnWatering();
        return true;
    }

    private IEnumerator Load(int count, BerryTruckView truck, Action? onLoaded, Action? onEach)
    {
        yield return Wait.Seconds(ParkingTime);
        truck.SetPositionUnderFieldCrane(View.TransportPos);
        for (int i = 0; i < count && CountInStorage > 0; i++)
        {
            View.RemoveBox(truck);
            CountInStorage--;
            onEach?.Invoke();
            yield return Wait.Seconds(_fieldsView.LoadeCraneRate);
        }
        while (View.IsCraneCarrying) yield return null;
        View.ResetCrane();
        onLoaded?.Invoke();
    }
}
