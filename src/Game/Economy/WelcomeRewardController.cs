/*
 * Names BasicGameDataContainer as its container type and answers the calls of several game
 * interfaces; the bodies of its methods are empty, so each call returns at once, and the type has
 * no fields to keep state in.
 */
namespace Velmora.Game;

/// <summary>Pays for the time away, and queues the windows that a session begins with.</summary>
[Pending]
public sealed class WelcomeRewardController :
    IInit, IPause, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, IWelcomeReward, IOfflineManagerOffer, IAbsentInfo
{
    public Type ContainerType => typeof(BasicGameDataContainer);

    public void Init() { }

    public void Pause(bool pauseStatus, GamePauseReason reason) { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }

    public void ResetEventData(ICityEvent startedEvent) { }

    public void OnGameLaunch() { }

    public void Propose(bool resumeFromPause) { }
}
