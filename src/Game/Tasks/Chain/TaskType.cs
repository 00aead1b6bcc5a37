namespace Velmora.Game;

/// <summary>What a task asks of the player. Rows of game data use these names.</summary>
public enum TaskType
{
    Increase,
    Buy,
    Hire,
    Make,
    Open,
    Produce,

    /// <summary>To the next tier.</summary>
    MoveOn,
    Build,
    TreesPick,
    TreesWater,
    Collect,
    Sell,
    Time,
    Transport,
    Optimize,
    Play,
}
