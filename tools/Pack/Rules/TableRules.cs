using Velmora.Game;

namespace Velmora.Pack;

/// <summary>Everything that the sheets must keep to, so that no mistake in them waits for a player.</summary>
internal static class TableRules
{
    private static readonly Action<Inspector>[] All =
    [
        SettingRules.Check, MachineRules.Check, FieldRules.Check, TransportRules.Check, TierRules.Check, OrderRules.Check, ManagerRules.Check,
        WorkshopRules.Check, RewardRules.Check, EventRules.Check, GameRules.Check, TaskRules.Check,
    ];

    public static void Check(GameData data, LocalizationData[] texts, Faults faults)
    {
        var tables = new Inspector(data, faults);
        foreach (var check in All) check(tables);
        TextRules.Check(tables, texts);
    }
}
