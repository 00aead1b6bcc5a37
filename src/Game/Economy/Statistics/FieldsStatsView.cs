using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How the work in the fields goes.</summary>
public sealed partial class FieldsStatsView : Component
{
    public void UpdateStats(FieldsStats stats)
    {
        _incomePerMinute.Text = Utils.ShortString(stats.TotalIncomePerMinute);
        _pickTime.Text = stats.TotalProductionTime <= 0 ? "—" : $"{stats.TotalProductionTime:0.##}{Seconds}";
        _fieldsCount.Text = Count("Fields.statistics", stats.FieldsCount);
        _treesCount.Text = Count("Trees.statistics", stats.TreesCount);
        _pickersAmount.Text = Count("number.workers1.statistics", stats.PickersCount);
        _wateringAmount.Text = Count("number.workers2.statistics", stats.WaterersCount);
        _pickersPerformance.Text = Fact("speed.workers1.statistics", Speed(stats.PickersPerformance));
        _wateringPerformance.Text = Fact("speed.workers2.statistics",
            stats.WaterersCount < 1 ? LocalizationController.Localize("absent.statistics") : Speed(stats.WaterersPerformance));
    }

    private static string Seconds => LocalizationController.Localize("seconds");

    private static string Count(string name, int count) => Fact(name, $"{count}");

    private static string Speed(double seconds) => $"{Utils.ShortString(seconds)}{Seconds} / <sprite=0>";

    private static string Fact(string name, string value) => $"{LocalizationController.Localize(name)}: {value}";
}
