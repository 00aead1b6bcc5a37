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
            _tanks[i].Show(stats, IncomeOf(stats), TimeOf(stats));
        }
        _capsuleCookingTime.Say(StatsCards.Seconds(Utils.ShortString(data.TotalProductionTime)));
        _incomePerMinute.Text = Utils.ShortString(data.TotalIncomePerMinute);
    }

    private static Phrase IncomeOf(ManufacturerStats tank) =>
        tank.Working ? Phrase.Plain("{0} {1}", Phrase.Of("Income.short.statistics"), Money.Soft(tank.IncomePerMinute)) : "absent.statistics";

    private static Phrase TimeOf(ManufacturerStats tank) =>
        Phrase.Plain("{0}{1}", Phrase.Of("time.statistics"), StatsCards.Seconds(Utils.ShortString(tank.ProductionTime)));
}
