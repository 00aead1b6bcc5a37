namespace Velmora.Game;

/// <summary>Ranks the player among others in an event.</summary>
[Pending]
public sealed class LeaderboardController : IInit, IPause, IExit, IDatabaseUser, IGameDataConsumer, ISavable, ILeaderboard, IVirtualListDataManager
{
    public event Action? OnOpenWindow { add { } remove { } }

    public Type ContainerType => typeof(LeaderboardDataContainer);

    public string GetPlayerNickname => "";

    public double GetTotalUsdSpent => 0;

    public LeaderboardReward[]? GetActualRewards(bool isPastEvent, ICityEvent? cityEvent = null) => null;

    public EventLeaderboardRewardsItem[] GetActualRewardItems(bool isPastEvent, ICityEvent? cityEvent = null) => [];

    public int PlayerRating(bool isPastEvent, bool withUpdate, ICityEvent? cityEvent = null) => ILeaderboard.LastRank;

    public void TryParticipateInEvent(CityEventType eventType, Action onSuccess) => onSuccess();

    public void OpenLeaderboard(bool fast) { }

    public void ForceSetPlayerNickname(string newNickname) { }

    public void Init() { }

    public void Pause(bool pauseStatus, GamePauseReason reason) { }

    public void OnExit() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }
}
