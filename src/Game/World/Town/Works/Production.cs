namespace Velmora.Game;

/// <summary>The machines of the three production lines: a row for each kind, and between the rows room for loaders and for the cranes above them.</summary>
internal static class Production
{
    private const int Layer = 9;

    /// <summary>Where the lines stand in the yard, and how far their machines are apart.</summary>
    private static readonly float[] Lines = [-24, -7.5f, 22.5f];

    private const float RowStep = 25;

    private static readonly (string Name, string Model, float Height)[] Kinds =
        [("oven", "production/oven", 15), ("slicer", "production/slicer", 12), ("temperer", "production/temperer", 16)];

    public static void Rows(Gardener yard, float first)
    {
        foreach (var (row, kind) in Kinds.Index())
            foreach (var (line, east) in Lines.Index())
                yard.Landmark($"{kind.Name} {line + 1}", east, first + row * RowStep, new(12.5f, 12.5f), Layer, kind.Height, machine => machine.Put(kind.Model, 0, 0),
                    site: line == 0 ? null : Waiting);
    }

    /// <summary>Nobody builds here yet: grass grows.</summary>
    private static void Waiting(Gardener site) => site.Pave("ground/grass", 0, 0, 12.5f, 12.5f)
        .Put("place/tree", -2.5f, -2.5f, 0, .95f).Put("place/bush", 3.5f, -3).Put("place/flowers", 2, 3.5f).Put("place/flowers", -3.5f, 3.5f, 60).Put("place/tuft", 4, 1);
}
