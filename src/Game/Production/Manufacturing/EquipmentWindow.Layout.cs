namespace Velmora.Game;

public sealed partial class EquipmentWindow : ILayout
{
    /// <summary>In the order in which a factory grows.</summary>
    private static readonly (ManufacturingType Type, int Id)[] Machines =
    [
        (ManufacturingType.Recycling, 0),
        (ManufacturingType.Oven, 0), (ManufacturingType.Oven, 1), (ManufacturingType.Oven, 2),
        (ManufacturingType.Recycling, 1),
        (ManufacturingType.Slicing, 0), (ManufacturingType.Slicing, 1), (ManufacturingType.Slicing, 2),
        (ManufacturingType.Tempering, 0), (ManufacturingType.Tempering, 1), (ManufacturingType.Tempering, 2),
    ];

    public void Build(Area area)
    {
        var list = BuildFrame(area, 0);
        _panels = Array.ConvertAll(Machines, machine =>
        {
            var panel = list.Add<EquipmentPanelView>().Sized(height: ListRow.Height);
            panel.Initialize(machine.Type, machine.Id);
            return panel;
        });
    }
}
