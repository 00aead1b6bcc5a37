namespace Velmora.Game;

/// <summary>Promotes other games of the house, and pays players who try them.</summary>
[Pending]
public sealed partial class CrossPromoController : IInit, IDatabaseUser, IGameDataConsumer
{
    public Type ContainerType => typeof(CrossPromoDataContainer);

    public void Init() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }
}
