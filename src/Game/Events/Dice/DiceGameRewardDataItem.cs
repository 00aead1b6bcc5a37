namespace Velmora.Game;

/// <summary>A row of game data: what one sector of the dice game pays, in a usual move and in the super game.</summary>
public sealed class DiceGameRewardDataItem
{
    public int SlotId { get; init; }

    public string? CommonReward { get; init; }

    public float CommonValue { get; init; }

    public string? SuperReward { get; init; }

    public float SuperValue { get; init; }
}
