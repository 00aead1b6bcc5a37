namespace Velmora.Game;

/// <summary>A row of game data: what one goal of a city event pays.</summary>
public sealed class EventRewards
{
    public int RewardIndex { get; init; }

    public double SoftGoal { get; init; }

    public string? TypeReward1 { get; init; }

    public int ValueReward1 { get; init; }

    public string? TypeReward2 { get; init; }

    public int ValueReward2 { get; init; }
}
