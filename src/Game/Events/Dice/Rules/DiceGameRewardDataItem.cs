namespace Velmora.Game;

/// <summary>A row of game data: what one sector of the dice game pays, in a usual move and in the super game.</summary>
public sealed class DiceGameRewardDataItem
{
    public int SlotId { get; init; }
    public string? CommonReward { get; init; }
    public float CommonValue { get; init; }
    public string? SuperReward { get; init; }
    public float SuperValue { get; init; }

    public string CurrentReward(bool isSuperGame) => (isSuperGame ? SuperReward : CommonReward) ?? "";

    public float CurrentValue(bool isSuperGame) => isSuperGame ? SuperValue : CommonValue;

    public bool IsForwardTransitionSector(bool isSuperGame) => CurrentReward(isSuperGame).Equals("forward", StringComparison.OrdinalIgnoreCase);

    public bool IsBackwardTransitionSector(bool isSuperGame) => CurrentReward(isSuperGame).Equals("back", StringComparison.OrdinalIgnoreCase);

    /// <summary>How many sectors it sends the car on; negative for back.</summary>
    public int Transition(bool isSuperGame) =>
        IsForwardTransitionSector(isSuperGame)
            ? (int)CurrentValue(isSuperGame)
            : IsBackwardTransitionSector(isSuperGame) ? -(int)CurrentValue(isSuperGame) : 0;
}
