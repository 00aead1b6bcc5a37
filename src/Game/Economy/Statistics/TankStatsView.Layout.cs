using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class TankStatsView : ILayout
{
    [SceneData] private readonly List<ManufacturerStatsView> _tanks = [];
    [SceneData] private TextLabel _capsuleCookingTime = null!, _incomePerMinute = null!;

    public void Build(Area area)
    {
        var card = area.StatsCard();
        (_capsuleCookingTime, _incomePerMinute) = card.AddTotals("tanks.statistics");
        var row = card.EqualRow(Gap.Small);
        for (int tank = 0; tank < MachinePlan.Tanks; tank++) _tanks.Add(row.AddMachine(ManufacturingType.Recycling, tank));
    }
}
