namespace Velmora.Game;

/// <summary>The player's place among others in an event. Where no event is named, the running one is meant, or else the completed one.</summary>
public interface ILeaderboard
{
    /// <summary>The rank of a player who has not taken part.</summary>
    const int LastRank = 666;

    /// <summary>Empty until the player has chosen one.</summary>
    string GetPlayerNickname { get; }

    /// <summary>What the player has paid since the last claim; 0.01 if that was all before.</summary>
    double GetTotalUsdSpent { get; }

    event Action? OnOpenWindow;

    /// <summary>What the player's rank pays, with the empty places of its row; null if it pays nothing.</summary>
    LeaderboardReward[]? GetActualRewards(ICityEvent? cityEvent = null);

    /// <summary>The rows of the event's table that hold the player's rank.</summary>
    EventLeaderboardRewardsItem[] GetActualRewardItems(ICityEvent? cityEvent = null);

    /// <summary>The player's rank, which no longer changes once the event is over.</summary>
    /// <param name="withUpdate">Rivals' scores are brought up to date first.</param>
    int PlayerRating(bool withUpdate, ICityEvent? cityEvent = null);

    /// <summary>Asks for a nickname if the player has none, and then goes on.</summary>
    void TryParticipateInEvent(CityEventType eventType, Action onSuccess);

    /// <param name="fast">Without the window's opening motion.</param>
    void OpenLeaderboard(bool fast);

    void ForceSetPlayerNickname(string newNickname);
}
