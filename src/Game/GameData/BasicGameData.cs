namespace Velmora.Game;

/// <summary>The one row of settings that concern the whole game.</summary>
public sealed class BasicGameData
{
    public OfflineIncomeData OfflineIncomeData { get; } = new();
}

/// <summary>What a time away means; all times in seconds.</summary>
public sealed class OfflineIncomeData
{
    /// <summary>The longest time away that is not worth a word.</summary>
    public int LeaveAppMaxAbsentTime { get; init; } = 59;

    /// <summary>The longest time away after which the game just goes on; a longer one begins a new session.</summary>
    public int ResetOnLeaveAppMaxAbsentTime { get; init; } = 1800;

    /// <summary>The same for the time that an advert takes.</summary>
    public int ResetOnWatchAdMaxAbsentTime { get; init; } = 600;
}
