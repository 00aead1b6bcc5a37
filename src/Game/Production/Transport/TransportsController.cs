namespace Velmora.Game;

/// <summary>A fleet of vehicles that all do the same.</summary>
public abstract class TransportsController : ControllerBase, IGameDataConsumer, ITutorialControlled, IDatabaseUser, ISavable, IResetEventData
{
    public Type ContainerType => typeof(TransportationContainer);

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void AcquireDatabase(IDataBase db) { }

    public void Save() { }

    public void Reset() { }

    public void ResetEventData(ICityEvent startedEvent) { }

    public int Count => 0;

    public int MaxCount => 0;

    public int Capacity => 0;

    public int MaxCapacity => 0;

    public float Speed => 0;

    public int Level => 1;

    public bool IsMaxUpgradeLevel => false;

    public double UpgradePrice => 0;

    public bool CanAddLoader => false;

    public void AddTransport(int index) { }

    public void UpgradeTransport() { }

    public void UpdateAllTransport() { }
}
