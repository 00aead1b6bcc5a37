namespace Velmora.Game;

/// <summary>The machines that every city has room for, and what the game data calls them: "Furnace2" is the oven of the second line.</summary>
public static class MachinePlan
{
    /// <summary>A line has an oven, a slicing and a tempering machine.</summary>
    public const int Tanks = 2, Lines = 3, LastLine = Lines - 1;

    private static readonly string[] Names = ["syrup", "Furnace", "Slicing", "Tempering"];

    public static int CountOf(ManufacturingType kind) => kind == ManufacturingType.Recycling ? Tanks : Lines;

    /// <param name="number">From 0: the line, or for tanks their own.</param>
    public static string IdOf(ManufacturingType kind, int number) => $"{Names[(int)kind]}{number + 1}";

    /// <summary>An id that names no kind counts as a tank's.</summary>
    public static ManufacturingType KindOf(string id) =>
        (ManufacturingType)Math.Max(Array.FindIndex(Names, name => id.StartsWith(name, StringComparison.Ordinal)), 0);
}
