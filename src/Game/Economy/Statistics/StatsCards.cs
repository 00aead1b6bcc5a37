using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What the cards of the statistics have in common.</summary>
internal static class StatsCards
{
    /// <summary>The name of a card, and at its end what everything on it takes and earns together.</summary>
    public static (TextLabel Time, TextLabel Income) AddTotals(this Area card, string name, params object[] parameters)
    {
        card.Heading(size: 40).At(26, 18, 430, 50).Object.Add(new TextLocalizationComponent { LocalizationKey = name, Params = parameters });
        var totals = card.Row(10).At(28, 18, height: 50, from: Corner.TopRight);
        totals.Icon("line/clock", 34);
        var time = totals.Heading(size: 36);
        totals.Icon("currency/soft", 46);
        return (time, totals.Heading(size: 36));
    }

    /// <summary>Below the name of a card: its machines side by side.</summary>
    public static Area MachineRow(this Area card) => card.Box("machines").Inset(20, 84, 20, 22).AsEqualRow(16);

    public static ManufacturerStatsView AddMachine(this Area row, string icon, string name, params object[] parameters)
    {
        var machine = row.Add<ManufacturerStatsView>();
        machine.SetLook(icon, name, parameters);
        return machine;
    }
}
