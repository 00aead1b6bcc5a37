namespace Velmora.Game;

/// <summary>Runs the game of chests.</summary>
[Pending]
public sealed class MiniGameController : IInit, IDatabaseUser, IGameDataConsumer, IFullReset, IMiniGameController, ITutorialControlled
{
    public Type ContainerType => typeof(MiniGameDataContainer);

    /// <summary>The player is in it.</summary>
    public static bool IsGameActive => false;

    public void Init() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void FullReset() { }

    public void CloseMiniGame() { }

    public int SessionCount => 0;

    public void OpenMiniGame() { }
}
