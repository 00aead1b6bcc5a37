/*
 * Names LeaderboardDataContainer as its container type and answers the calls of its interfaces
 * with empty methods, so they change nothing.
 */
namespace Velmora.Game;

/// <summary>Ranks the player among others in an event.</summary>
[Pending]
public sealed class LeaderboardController : IInit, IPause, IExit, IDatabaseUser, IGameDataConsumer, ISavable, ILeaderboard, IVirtualListDataManager
{
    /// <summary>
    /// Both accessors are empty, so a handler is neither kept nor called.
    /// </summary>
    public event Action? OnOpenWindow { add { } remove { } }

    public Type ContainerType => typeof(LeaderboardDataContainer);

    public void Init() { }

    public void Pause(bool pauseStatus, GamePauseReason reason) { }

    public void OnExit() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }
}
