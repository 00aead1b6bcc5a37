namespace Velmora.Game;

/// <summary>All that multiplies the income of one machine, as its window shows it.</summary>
public sealed record ModsReport(Phrase Machine, string Icon, ModsSummary Summary)
{
    public HelperCard? Manager { get; init; }

    public double ManagerMod { get; init; } = 1;

    public IReadOnlyList<HelperCard> VipManagers { get; init; } = [];

    public float VipManagersMod { get; init; } = 1;

    /// <summary>Null until the workshop stands.</summary>
    public IReadOnlyList<HelperCard>? TradePosts { get; init; }

    public IReadOnlyList<HelperCard> Trees { get; init; } = [];

    /// <summary>Null until the office is open.</summary>
    public IReadOnlyList<HelperCard>? OfficeSlots { get; init; }

    /// <summary>The tier that opens the office.</summary>
    public int OfficeTier { get; init; }
}
