using System.Numerics;
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>A part that moves by itself: its name, where its origin sits on the whole, and how it is built.</summary>
internal readonly record struct Part(string Name, Point At, Func<Palette, Clay> Build);

/// <summary>Registers models in the colours of every theme: "tree" is the factory's, "tree@space" that of the space city.</summary>
internal static class Catalogue
{
    private static readonly Dictionary<string, Vector3> SeatsByName = [];

    public static IReadOnlyDictionary<string, Vector3> Seats => SeatsByName;

    public static void Add(string name, Func<Palette, Clay> build)
    {
        foreach (var (theme, palette) in Palettes.ByTheme) Add(name, theme, palette, build, false);
    }

    /// <summary>Takes the place of a general model in one theme only, and stands under the plain name when there is none.</summary>
    public static void Add(string name, string theme, Func<Palette, Clay> build)
    {
        Add(name, theme, Palettes.ByTheme[theme], build, false);
        if (!Models.Names.Contains(name)) Add(name, "factory", Palettes.ByTheme[theme], build, false);
    }

    /// <summary>Registers a machine as a whole, its "body" that stands still, and each moving part.</summary>
    public static void Add(string name, Func<Palette, Clay> body, params Part[] parts)
    {
        Add(name, p => parts.Aggregate(body(p), (whole, part) => whole.Add(part.Build(p), part.At)));
        Add(name + ".body", body);
        foreach (var part in parts)
        {
            foreach (var (theme, palette) in Palettes.ByTheme) Add($"{name}.{part.Name}", theme, palette, part.Build, true);
            SeatsByName[$"{name}.{part.Name}"] = Units.ToWorld(Units.Vector(part.At));
        }
    }

    private static void Add(string name, string theme, Palette palette, Func<Palette, Clay> build, bool moves) =>
        Models.Add(theme == "factory" ? name : $"{name}@{theme}", () => build(palette).ToMesh(underside: moves));
}
