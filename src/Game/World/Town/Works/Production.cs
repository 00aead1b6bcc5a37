namespace Velmora.Game;

/// <summary>
/// The machines of the three production lines: a row for each kind, and between the rows room for loaders and for the cranes above them.
/// </summary>
internal static class Production
{
    public const float Side = 12.5f;

    /// <summary>Where the lines stand in the yard.</summary>
    private static readonly float[] Lines = [-24, -7.5f, 22.5f];

    private static readonly (string Name, MachineKind Kind, float Height, Func<int, ManufacturerView> View)[] Kinds =
    [
        ("oven", MachineKind.Oven, 13, static id => new OvenManufacturerView { Id = id, ManufacturingType = ManufacturingType.Oven }),
        ("slicer", MachineKind.Slicer, 11,
            static id => new PanelSlicingManufacturerView { Id = id, ManufacturingType = ManufacturingType.Slicing }),
        ("temperer", MachineKind.Temperer, 14,
            static id => new PanelTemperingManufacturerView { Id = id, ManufacturingType = ManufacturingType.Tempering }),
    ];

    /// <summary>What the staff make of a place that is not needed yet.</summary>
    private static readonly Action<Gardener>[] Waiting = [Garden, Lunch, Materials];

    public static void Rows(Gardener yard, float first, float step) => Rows(yard, Lines, first, step, Waiting, size: .85f);

    /// <param name="sites">What is seen where no machine stands yet, in turns.</param>
    /// <param name="size">Of the machines; at 1 they fill their plots.</param>
    public static void Rows(Gardener yard, float[] lines, float first, float step, Action<Gardener>[] sites, float size)
    {
        foreach (var (row, kind) in Kinds.Index())
            foreach (var (line, east) in lines.Index())
                yard.Landmark($"{kind.Name} {line + 1}", east, first + row * step, new(Side, Side), TapLayer.ManufacturingWindow, kind.Height,
                    building => building.Home(built => kind.View(line).Build(built.Parent!, kind.Kind, size)),
                    site: sites[(row + line + 2) % sites.Length]);
    }

    private static void Garden(Gardener site) => site.Arrange("""
        ground/grass 12.5x12.5   0    0
        place/tree              -2.5 -2.5   0  1.05
        place/bush               3.5 -3
        place/flowers            2    3.5
        place/flowers           -3.5  3.5  60
        place/bench              4.5  1.5  90
        """);

    private static void Lunch(Gardener site) => site.Arrange("""
        ground/grass 12.5x12.5   0    0
        place/table             -1.5 -1.5
        place/planter            4.5 -2
        place/planter            4.5  3.5
        place/bin               -4.5  4
        place/flowers            0    4.5  30
        """);

    private static void Materials(Gardener site) => site.Arrange("""
        ground/path 12.5x12.5    0    0
        place/pallet.bricks     -3   -2.5
        place/pallet.planks      2.5 -2.5   4
        place/sacks             -3    3.5  20
        place/keg.gold           1    4
        place/keg                3.5  4.5
        place/cone               5    1.5
        """);
}
