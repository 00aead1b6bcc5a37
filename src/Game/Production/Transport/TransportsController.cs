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
}
