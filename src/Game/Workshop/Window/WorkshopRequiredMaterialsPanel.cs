using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The three materials in a row: how much is needed of each, and whether it is there.</summary>
public sealed class WorkshopRequiredMaterialsPanel : Component, ILayout
{
    private readonly List<(ProductType Type, Area Row, TextLabel Amount, Image Tick)> _materials = [];

    public void Build(Area area)
    {
        area.AsRow(Gap.Large).Sized(height: 58).Object.Add(new SizeFitter { Width = true });
        foreach (var (type, icon, name) in MaterialLooks.All)
        {
            var row = area.Row(6);
            row.Icon(icon, 54).ExplainMoney().Object.Get<MoneyHint>()!.Otherwise = name;
            _materials.Add((type, row, row.Heading(size: TextSize.Medium), row.Icon("sign/tick", 36)));
        }
    }

    /// <summary>What is not needed is left out.</summary>
    /// <param name="need">Null for a secret.</param>
    /// <param name="have">Null where only the need is told.</param>
    public void Show(MaterialAmounts? need, MaterialAmounts? have = null)
    {
        foreach (var (type, row, amount, tick) in _materials)
        {
            int? needed = need?[type], there = have?[type];
            row.SetActiveOptimize(needed != 0);
            amount.Text = needed is null ? "?" : there is null ? $"{needed}" : $"{there}/{needed}";
            amount.Style = row.Theme.Text(there is null ? "heading" : there >= needed ? "good" : "bad");
            tick.SetActiveOptimize(there >= needed);
        }
    }
}
