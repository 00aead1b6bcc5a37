using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What the syrup tanks earn.</summary>
public sealed partial class TankStatsView : Component
{
    public IReadOnlyList<ManufacturerStatsView> Manufacturers => _tanks;

    public void UpdateStats(ProductionLineStats data)
    {
        for (int i = 0; i < _tanks.Count; i++)
        {
            var stats = data.Manufacturers[i];
            _tanks[i].SetActive(stats.Working);
            _tanks[i].Show(stats, TextOf(stats), "");
        }
        _capsuleCookingTime.Text = Utils.ShortString(data.TotalProductionTime) + LocalizationController.Localize("seconds");
        _incomePerMinute.Text = Utils.ShortString(data.TotalIncomePerMinute);
    }

    private static string TextOf(ManufacturerStats tank)
    {
        if (!tank.Working) return LocalizationController.Localize("absent.statistics");
        string income = $"{LocalizationController.Localize("Income.short.statistics")} <size=-8><sprite=0></size> {Utils.ShortString(tank.IncomePerMinute)}";
        return $"{income}     {LocalizationController.Localize("time.statistics")}{Utils.ShortString(tank.ProductionTime)}{LocalizationController.Localize("seconds")}";
    }
}
