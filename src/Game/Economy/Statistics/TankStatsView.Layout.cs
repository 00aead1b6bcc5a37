using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class TankStatsView : ILayout
{
    private const int Tanks = 2;

    [SceneData] private readonly List<ManufacturerStatsView> _tanks = [];
    [SceneData] private TextLabel _capsuleCookingTime = null!, _incomePerMinute = null!;

    public void Build(Area area)
    {
        var card = area.StatsCard();
        (_capsuleCookingTime, _incomePerMinute) = card.AddTotals("tanks.statistics");
        var row = card.EqualRow(Gap.Small);
        for (int tank = 1; tank <= Tanks; tank++) _tanks.Add(row.AddMachine("production/tank", Phrase.Of("tank.statistics", tank)));
    }
}
