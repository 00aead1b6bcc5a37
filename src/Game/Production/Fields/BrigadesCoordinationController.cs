namespace Velmora.Game;

/// <summary>Sends people to water the fields and to pick them.</summary>
[Pending]
public sealed class BrigadesCoordinationController :
    IInit, ITick, IFixedTick, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, IBerryFields, IBerryFieldStorage, IBrigadesController,
    ITutorialControlled
{
    public Type ContainerType => typeof(BerryGenerationDataContainer);

    public void Init() { }

    public void Tick() { }

    public void FixedTick() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }

    public void ResetEventData(ICityEvent startedEvent) { }
}
