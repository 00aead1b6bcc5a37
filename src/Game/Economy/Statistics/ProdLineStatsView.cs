using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What one production line earns, from its oven to its temperer.</summary>
public sealed partial class ProdLineStatsView : Component
{
    /// <summary>In the order in which a panel passes them.</summary>
    private static readonly ManufacturingType[] Order = [ManufacturingType.Oven, ManufacturingType.Slicing, ManufacturingType.Tempering];

    public IReadOnlyList<ManufacturerStatsView> Manufacturers => _manufacturers;

    public void UpdateStats(ProductionLineStats data)
    {
        _totalProductionTime.Say(StatsCards.Seconds(Utils.ShortString(data.TotalProductionTime)));
        _totalIncomePerMinute.Text = Utils.ShortString(data.TotalIncomePerMinute);
        for (int i = 0; i < Order.Length; i++)
        {
            var stats = data.Get(Order[i]);
            _manufacturers[i].Show(stats, GetManufacturerIncomeString(stats),
                Phrase.Of("eff.seconds.field", Utils.ShortString(stats.ProductionTime)));
        }
        SetProgress(1 + Array.FindLastIndex(Order, type => data.Get(type).Working));
    }

    private static Phrase GetManufacturerIncomeString(ManufacturerStats stats) =>
        !stats.Available ? Phrase.Of("unavailable.UI")
        : !stats.Working ? Phrase.Of("absent.statistics")
        : StatsCards.PerMinute(stats.IncomePerMinute);

    /// <summary>A line that has come to its temperer runs as a whole.</summary>
    /// <param name="progress">How many machines a panel passes.</param>
    private void SetProgress(int progress)
    {
        for (int i = 0; i < _manufacturers.Count; i++) _manufacturers[i].SetActive(i < progress);
        if (progress == 0) _totalProductionTime.Text = _totalIncomePerMinute.Text = "—";
    }
}
