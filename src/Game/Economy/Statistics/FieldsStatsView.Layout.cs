/*
 * Builds the statistics card of the fields: the totals at its head, then a row about the land and
 * a row about the two crews. Build fills the label fields that UpdateStats writes to, so it has to
 * run before the first update.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class FieldsStatsView : ILayout
{
    [SceneData] private TextLabel _incomePerMinute = null!, _pickTime = null!, _fieldsCount = null!, _treesCount = null!;
    [SceneData] private TextLabel _pickersPerformance = null!, _pickersAmount = null!, _wateringAmount = null!, _wateringPerformance = null!;

    public void Build(Area area)
    {
        var card = area.StatsCard();
        (_pickTime, _incomePerMinute) = card.AddTotals("field.head.statistics");
        var land = card.EqualRow(Gap.Small);
        _fieldsCount = AddFact(land, "sign/field").Heading(size: TextSize.Medium);
        _treesCount = AddFact(land, "field/Base_Tree.ripe").Heading(size: TextSize.Medium);
        var people = card.EqualRow(Gap.Small);
        (_pickersAmount, _pickersPerformance) = AddWorkers(people, "produce/box");
        (_wateringAmount, _wateringPerformance) = AddWorkers(people, "field/can");
    }

    /// <summary>
    /// Both answers are labels of one type, so a caller that swaps them still compiles and shows
    /// the pace where the head count belongs; UpdateStats writes the count to the first and the
    /// pace to the second.
    /// </summary>
    private static (TextLabel Amount, TextLabel Performance) AddWorkers(Area facts, string icon)
    {
        var lines = AddFact(facts, icon);
        var (amount, performance) = (lines.Heading(size: TextSize.Medium), lines.Description(size: TextSize.Small));
        performance.Wrap = false;
        return (amount, performance);
    }

    /// <summary>Answers the room for the lines beside the icon.</summary>
    private static Area AddFact(Area facts, string icon)
    {
        var well = facts.Plate("well/light").AsRow(Gap.Small, new Padding(Gap.Small));
        well.Icon(icon, 76);
        return well.Column(2).Fill();
    }
}
