namespace Velmora.Game;

/// <summary>What the prestige window shows of a tier.</summary>
public sealed record PrestigeTier(int Tier, string Name, string Description, string IncomeModifier)
{
    /// <summary>As texts write money.</summary>
    public string Price { get; init; } = "";

    public string Lootbox { get; init; } = "";
    public IReadOnlyList<PrestigeReward> Rewards { get; init; } = [];
}

/// <summary>Something that a tier unlocks.</summary>
/// <param name="Count">How many more of it, 0 for the first one.</param>
public sealed record PrestigeReward(string Icon, string Name, int Count = 0);
