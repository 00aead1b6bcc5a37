namespace Velmora.Game;

/// <summary>Sends people to water the fields and to pick them.</summary>
[Pending]
public sealed class BrigadesCoordinationController :
    IInit, ITick, IFixedTick, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, IBerryFields, IBerryFieldStorage, IBrigadesController,
    ITutorialControlled
{
    private static readonly EmptyBrigade Nobody = new();

    public Type ContainerType => typeof(BerryGenerationDataContainer);

    public IReadOnlyList<IFieldController> Fields => [];

    public IBrigade PickersBrigades => Nobody;

    public IBrigade WateringManBrigades => Nobody;

    public void Init() { }

    public void Tick() { }

    public void FixedTick() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }

    public void ResetEventData(ICityEvent startedEvent) { }

    /// <summary>A brigade without people.</summary>
    private sealed class EmptyBrigade : IBrigade
    {
        public int Count => 0;
        public double IncomePerMinute => 0;
        public float WorkingTime => 0;
    }

    public IReadOnlyList<int> GetStorageToTakeList() => [];

    public int ItemsInStorage(int id) => 0;

    public void TakeFromStorage(
        int count, int id, BerryTruckView? loaderView, Action? loadCallBack, Action? onEach, bool instant = false, IReadOnlyList<FinishedProduct>? toTake = null)
    { }
}
