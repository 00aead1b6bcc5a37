using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ProdLineStatsView : ILayout
{
    [SceneData] private readonly List<ManufacturerStatsView> _manufacturers = [];
    [SceneData] private TextLabel _totalProductionTime = null!, _totalIncomePerMinute = null!;
    [SceneData] private Area _card = null!;

    public void Build(Area area) => _card = area.StatsCard();

    /// <summary>Fills the card of a line, counted from 1.</summary>
    public void SetNumber(int line)
    {
        (_totalProductionTime, _totalIncomePerMinute) = _card.AddTotals(Phrase.Of("line.statistics", line));
        var row = _card.EqualRow(Gap.Small);
        foreach (var type in Order) _manufacturers.Add(row.AddMachine(type, line - 1));
    }
}
