/*
 * Shows a FieldsStats snapshot in the labels that Build has made, and puts a dash or a word where
 * missing workers leave no meaningful number.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How the work in the fields goes.</summary>
public sealed partial class FieldsStatsView : Component
{
    public void UpdateStats(FieldsStats stats)
    {
        _incomePerMinute.Text = Utils.ShortString(stats.TotalIncomePerMinute);
        // Each missing crew adds -10000 to the total: 40 seconds of picking without waterers gives
        // -9960, which shows as a dash, as does exactly 0.
        _pickTime.Say(stats.TotalProductionTime <= 0 ? Phrase.Plain("—") : StatsCards.Seconds(Utils.ShortString(stats.TotalProductionTime)));
        _fieldsCount.Say(Phrase.Fact("Fields.statistics", stats.FieldsCount));
        _treesCount.Say(Phrase.Fact("Trees.statistics", stats.TreesCount));
        _pickersAmount.Say(Phrase.Fact("number.workers1.statistics", stats.PickersCount));
        _wateringAmount.Say(Phrase.Fact("number.workers2.statistics", stats.WaterersCount));
        _pickersPerformance.Say(Pace("speed.workers1.statistics", stats.PickersCount, stats.PickersPerformance));
        _wateringPerformance.Say(Pace("speed.workers2.statistics", stats.WaterersCount, stats.WaterersPerformance));
    }

    /// <summary>
    /// Without workers the seconds are 0, which would read as endlessly fast, so the text for
    /// absence replaces the pace.
    /// </summary>
    private static Phrase Pace(string name, int workers, double seconds) => workers < 1 ? "absent.statistics"
        : Phrase.Fact(name, Phrase.Plain("{0} / {1}", StatsCards.Seconds(Utils.ShortString(seconds)), Money.Icon("field/Base_Tree.ripe")));
}
