namespace Velmora.Game;

/// <summary>Begins sessions, measures how long the player was away, and changes scenes.</summary>
[Pending]
public sealed class GameController : IInit, IDatabaseUser, IGameDataConsumer, ISavable, IPause, IGamePaused
{
    public Type ContainerType => typeof(BasicGameDataContainer);

    public bool IsPaused => false;

    public void Init() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }

    public void Pause(bool pauseStatus, GamePauseReason reason) { }
}
