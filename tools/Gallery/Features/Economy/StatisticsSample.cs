/*
 * Builds made-up income figures in a CrossStats and passes them to the statistics window. General
 * and field figures go straight to the window, while machines go through stats, whose lines and
 * extremes are read only after its updates.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The statistics of a factory with two lines, or of one that has just begun.</summary>
internal static class StatisticsSample
{
    public static void Fill(StatisticsView window, bool isNew)
    {
        // The predicate accepts line indexes 0 and 1 only, whatever the type.
        var stats = new CrossStats(static (_, index) => index < 2);
        if (isNew)
        {
            window.UpdateStats(new GeneralStats(0, 0, 1, 30, 20, 16, 1, 7200, 0));
            window.UpdateStats(new FieldsStats(1, 42, 0, 0, 0, 0, -20_000, 0));
        }
        else
        {
            stats.UpdateTanks(Machine(860, 12), Machine(1200, 10));
            // Pairs without an arm give null, meaning no machine income for that line.
            stats.UpdateLines(static (type, line) => (type, line) switch
            {
                (ManufacturingType.Oven, 0) => Machine(12_400, 8),
                (ManufacturingType.Oven, 1) => Machine(9200, 9),
                (ManufacturingType.Slicing, 0) => Machine(8600, 6),
                (ManufacturingType.Tempering, 0) => Machine(16_000, 4),
                _ => null,
            });
            window.UpdateStats(new GeneralStats(53_460, 1240, 12, 35, 1240, 16, 3, 21_600, 2));
            window.UpdateStats(new FieldsStats(3, 96, 8, 1.4, 5, 2.2, 18.5f, 5200));
        }
        for (int line = 0; line < stats.ProductionLines.Length; line++) window.UpdateStats(line, stats.ProductionLines[line]);
        var (best, worst) = stats.Extremes;
        window.SetMarks(best, worst);
    }

    /// <summary>
    /// Turns a rate into income per cycle: 860 a minute at 12 seconds is 860 * 12 / 60 = 172.
    /// </summary>
    private static MachineIncome Machine(double incomePerMinute, float seconds) => new(incomePerMinute * seconds / 60, incomePerMinute, seconds);
}
