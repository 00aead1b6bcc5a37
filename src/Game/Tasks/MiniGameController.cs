namespace Velmora.Game;

/// <summary>Runs the game of chests.</summary>
[Pending]
public sealed class MiniGameController : IInit, IDatabaseUser, IGameDataConsumer, IFullReset, IMiniGameController, ITutorialControlled
{
    public Type ContainerType => typeof(MiniGameDataContainer);

    public void Init() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void FullReset() { }
}
