/*
 * Names SpecialDeliveryDataContainer as the game data it consumes and answers the calls of its
 * interfaces, with no state kept between them.
 */
namespace Velmora.Game;

/// <summary>Brings cases that grow with the player.</summary>
[Pending]
public sealed class SpecialDeliveryController : IInit, IDatabaseUser, IGameDataConsumer, ISavable, ISpecialDelivery
{
    public Type ContainerType => typeof(SpecialDeliveryDataContainer);

    public void Init() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }
}
