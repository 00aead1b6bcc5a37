using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What the cards of the statistics have in common.</summary>
internal static class StatsCards
{
    /// <summary>Makes an area a card, as high as what it holds.</summary>
    public static Area StatsCard(this Area area) => area.AsColumn().FitHeight().CardColumn();

    /// <summary>The name of a card, and at its end what everything on it takes and earns together.</summary>
    public static (TextLabel Time, TextLabel Income) AddTotals(this Area card, Phrase name)
    {
        var totals = card.Row(Gap.Tight, new Padding(Gap.Tight, Gap.Tight, 0, 0));
        totals.Heading(name).Fill();
        totals.Icon("line/clock", 34);
        var time = totals.Heading(size: TextSize.Medium);
        totals.Icon("currency/soft", 46);
        return (time, totals.Heading(size: TextSize.Medium));
    }

    public static ManufacturerStatsView AddMachine(this Area row, ManufacturingType type, int id)
    {
        var machine = row.Add<ManufacturerStatsView>();
        machine.SetLook(MachineTexts.IconOf(type), MachineTexts.NameOf(type, id));
        return machine;
    }

    /// <summary>A number that is written already, with its unit.</summary>
    public static Phrase Seconds(string number) => Phrase.Plain("{0}{1}", number, Phrase.Of("seconds"));

    public static Phrase PerMinute(double income) => Phrase.Of("income.pm.UI", Money.Soft(income));
}
