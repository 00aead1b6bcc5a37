namespace Velmora.Game;

/// <summary>The machines of one stage, one for each production line.</summary>
public abstract class ProductManufacturerController : ControllerBase, IGameDataConsumer, IDatabaseUser, ISavable, IResetEventData
{
    public Type ContainerType => typeof(BuildingsDataContainer);

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void AcquireDatabase(IDataBase db) { }

    public void Save() { }

    public void Reset() { }

    public void ResetEventData(ICityEvent startedEvent) { }

    public IProductManufacturer? Manufacturer(int id) => null;
}
