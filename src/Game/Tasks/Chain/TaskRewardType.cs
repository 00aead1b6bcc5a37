namespace Velmora.Game;

/// <summary>What a task pays; reward cards are asked for by the same names.</summary>
public enum TaskRewardType
{
    Default = 0,
    Soft = 1,
    Hard = 2,
    AdSkipTicket = 3,
    ParkSoft = 11,
    SpaceSoft = 12,
    SkySoft = 16,
    AsiaSoft = 20,
    WaterSoft = 24,
    DiceGameMove = 28,
}
