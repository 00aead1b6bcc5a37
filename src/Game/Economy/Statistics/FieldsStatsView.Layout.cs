using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class FieldsStatsView : ILayout
{
    private const float Width = 442, Gap = 16;

    [SceneData] private TextLabel _incomePerMinute = null!, _pickTime = null!, _fieldsCount = null!, _treesCount = null!;
    [SceneData] private TextLabel _pickersPerformance = null!, _pickersAmount = null!, _wateringAmount = null!, _wateringPerformance = null!;

    public void Build(Area area)
    {
        var card = area.Sized(height: 326).Card().Inset();
        (_pickTime, _incomePerMinute) = card.AddTotals("field.head.statistics");
        var land = card.Grid(2, Width, 88, Gap).At(20, 84);
        _fieldsCount = AddFact(land, "sign/field", 68).Heading(size: 32);
        _treesCount = AddFact(land, "field/Base_Tree.ripe", 80).Heading(size: 32);
        var people = card.Grid(2, Width, 116, Gap).At(20, 188);
        (_pickersAmount, _pickersPerformance) = AddWorkers(people, "produce/box");
        (_wateringAmount, _wateringPerformance) = AddWorkers(people, "field/can");
    }

    private static (TextLabel Amount, TextLabel Performance) AddWorkers(Area facts, string icon)
    {
        var lines = AddFact(facts, icon, 84);
        var (amount, performance) = (lines.Heading(size: 32), lines.Description(size: 28));
        (performance.Wrap, performance.Sheet, performance.PictureSize) = (false, "bush", 1.5f);
        return (amount, performance);
    }

    /// <summary>Answers the room for the lines beside the icon.</summary>
    private static Area AddFact(Area facts, string icon, float size)
    {
        var well = facts.Plate("well/light");
        well.Icon(icon, size).At(56 - size / 2, 0, from: Corner.Left);
        return well.Box("lines").Inset(108, 0, 12).AsColumn(2);
    }
}
