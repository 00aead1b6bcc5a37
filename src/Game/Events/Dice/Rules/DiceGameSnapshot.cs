namespace Velmora.Game;

/// <summary>What is saved of the dice game.</summary>
public sealed class DiceGameSnapshot
{
    public int GameMovesAmount, SuperGameCounter;
    public int CurrentSectorIndex;

    /// <summary>Where a settled move will end; -1 for none.</summary>
    public int PredictedSectorIndex = -1;
    public int FreeRollCount;
    public bool SuperGameActive;

    /// <summary>The event that this game belongs to, by its city and start.</summary>
    public KeyValuePair<CityEventType, DateTime> EventData;
    public DynamicWeight[]? DynamicWeights = [];
    public GameTimestamp? FreeRollCooldownEnd;

    /// <summary>The car stands on this sector, or will when the board has played the move.</summary>
    public void Park(int sector) => CurrentSectorIndex = PredictedSectorIndex = sector;
}

/// <summary>How likely a throw is; it changes with every draw.</summary>
public sealed class DynamicWeight
{
    /// <summary>A combination or a pair of dice.</summary>
    public string EntityID { get; init; } = "";

    public float BaseWeight { get; init; }

    public float Weight { get; set; }

    public int MissedRollsCount { get; set; }

    public int DropCount { get; set; }
}
