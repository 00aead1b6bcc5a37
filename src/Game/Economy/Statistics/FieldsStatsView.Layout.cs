using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class FieldsStatsView : ILayout
{
    [SceneData] private TextLabel _incomePerMinute = null!, _pickTime = null!, _fieldsCount = null!, _treesCount = null!;
    [SceneData] private TextLabel _pickersPerformance = null!, _pickersAmount = null!, _wateringAmount = null!, _wateringPerformance = null!;

    public void Build(Area area)
    {
        var card = area.Sized(height: 268).Card().Inset();
        (_pickTime, _incomePerMinute) = card.AddTotals("field.head.statistics");
        var facts = card.Grid(2, 430, 40, 20).At(26, 84);
        (_fieldsCount, _treesCount) = (AddFact(facts), AddFact(facts));
        (_pickersAmount, _wateringAmount) = (AddFact(facts), AddFact(facts));
        (_pickersPerformance, _wateringPerformance) = (AddFact(facts), AddFact(facts));
    }

    private static TextLabel AddFact(Area facts) => facts.Box("fact").Heading(size: 30).Inset();
}
