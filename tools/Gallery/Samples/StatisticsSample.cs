/*
 * Sends one set of fixed figures to the statistics window: general numbers, field numbers, one
 * update for each production line, and the best and worst marks. The lines and marks come from a
 * CrossStats, which has to be fed its tanks and lines before ProductionLines and Extremes are
 * read. For a new factory it is not fed at all, so its lines are shown as constructed. The nested
 * types supply the input: Machines gives a Kind for each type of machine, and Kind picks a Machine
 * by the line's index.
 */
using System.Numerics;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The statistics of a factory with two lines, or of one that has just begun.</summary>
internal static class StatisticsSample
{
    public static void Fill(StatisticsView window, bool isNew)
    {
        // The test ignores its first argument and accepts index 0 and 1, in both states.
        var stats = new CrossStats(static (_, index) => index < 2);
        if (isNew)
        {
            window.UpdateStats(new GeneralStats(0, 0, 1, 30, 20, 16, 1, 7200, 0));
            window.UpdateStats(new FieldsStats(1, 42, 0, 0, 0, 0, -20_000, 0));
        }
        else
        {
            // Tanks are handed over as a list, because the source passed to UpdateLines offers
            // ovens, slicers and tempering only.
            stats.UpdateTanks([new Machine(860, 12), new Machine(1200, 10)], withSpeedMod: true);
            stats.UpdateLines(new Machines(), withSpeedMod: true);
            window.UpdateStats(new GeneralStats(48_600, 1240, 12, 35, 1240, 16, 3, 21_600, 2));
            window.UpdateStats(new FieldsStats(3, 96, 8, 1.4, 5, 2.2, 18.5f, 5200));
        }
        for (int line = 0; line < stats.ProductionLines.Length; line++) window.UpdateStats(line, stats.ProductionLines[line]);
        var (best, worst) = stats.Extremes;
        window.SetMarks(best, worst);
    }

    /// <summary>
    /// The second line has an oven but neither slicer nor tempering, so an incomplete line is part
    /// of the sample.
    /// </summary>
    private sealed class Machines : IGetManufacturer
    {
        public IPurchaseManufacturer Oven => new Kind(new(12_400, 8), new(9200, 9));
        public IPurchaseManufacturer Slicer => new Kind(new(8600, 6), null);
        public IPurchaseManufacturer Tempering => new Kind(new(16_000, 4), null);
    }

    /// <summary>Machines of one kind on the first and the second line.</summary>
    private sealed record Kind(Machine? First, Machine? Second) : IPurchaseManufacturer
    {
        /// <summary>
        /// Indexes start at 0, and any beyond the two lines give null, just as an absent machine
        /// does.
        /// </summary>
        public IProductManufacturer? Manufacturer(int id) => id switch { 0 => First, 1 => Second, _ => null };
    }

    private sealed record Machine(double IncomePerMinute, float Seconds) : IProductManufacturer
    {
        /// <summary>
        /// Income of one cycle, derived from the rate: the tank with 860 per minute and 12 seconds
        /// earns 860 * 12 / 60 = 172.
        /// </summary>
        public double Income => IncomePerMinute * Seconds / 60;
        /// <summary>
        /// The values without the speed modifier equal the normal ones, so withSpeedMod makes no
        /// difference to what these machines report.
        /// </summary>
        public double IncomeWithoutSpeedMod => Income;
        public double IncomePerMinuteWithoutSpeedMod => IncomePerMinute;
        public float ManufactureTimeWithoutSpeedMod => Seconds;
        public string StringID => "";
        public int AnalyticsItemNumber => 0;
        public bool IsBuilt => true;
        public int Level => 1;
        public int OptimizationLevel => 1;
        public Vector3 ViewCameraPosition => default;

        public float ManufactureTime(int optimizationLevel) => Seconds;

        public double UpgradePriceAtLevel(int level) => 0;

        public double UpgradeOptimizationPriceAtLevel(int level) => 0;

        public void ActivateWindowView() { }
    }
}
