using System.Numerics;
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>A part that moves by itself. It is drawn in its place on the whole; the seat is the point it turns and slides about.</summary>
internal readonly record struct Part(string Name, Point Seat, Func<Palette, Clay> Build);

/// <summary>Registers models in the colours of every theme: "tree" is the factory's, "tree@space" that of the space city.</summary>
internal static class Catalogue
{
    private static readonly Dictionary<string, Point> SeatsByName = [];
    private static readonly Dictionary<string, Func<Clay>> Wholes = [];
    private static readonly Dictionary<string, Func<Palette, Clay>> Things = [];
    private static readonly Dictionary<string, Func<Palette, double, double, Clay>> Grounds = [];

    public static IEnumerable<(string Part, Vector3 At)> Seats => SeatsByName.Select(seat => (seat.Key, Units.ToWorld(Units.Vector(seat.Value))));

    /// <summary>Registers a thing as a whole and, if parts of it move, its "body" that stands still and each of the parts.</summary>
    public static void Add(string name, Func<Palette, Clay> body, params Part[] parts)
    {
        foreach (string theme in Palettes.ByTheme.Keys) Add(theme, Palettes.SuffixOf(theme), name, body, parts);
        Things[name] = body;
    }

    /// <summary>Registers a piece that hangs from its origin or turns about it, so that it may be seen from below.</summary>
    public static void AddHanging(string name, Func<Palette, Clay> build)
    {
        foreach (string theme in Palettes.ByTheme.Keys) ReplaceHanging(theme, name, build);
    }

    /// <summary>Registers, for one theme alone, a piece that may be seen from below.</summary>
    public static void ReplaceHanging(string theme, string name, Func<Palette, Clay> build) =>
        Models.Add(name + Palettes.SuffixOf(theme), () => build(Palettes.ByTheme[theme]).ToMesh(underside: true));

    /// <summary>Registers a piece of ground that is made in every size: how long it is forward, and how wide to the right.</summary>
    public static void AddToMeasure(string name, Func<Palette, double, double, Clay> build)
    {
        foreach (var (theme, palette) in Palettes.ByTheme)
            Models.Add(name + Palettes.SuffixOf(theme), size => build(palette, size.Y / Units.Step, size.X / Units.Step).ToMesh());
        Grounds[name] = build;
    }

    /// <summary>Registers a thing or a piece of ground once more, in colours that are not those of a place: "tree@winter".</summary>
    public static void Repaint(string name, Palette palette)
    {
        if (Grounds.TryGetValue(name, out var build))
            Models.Add($"{name}@{palette.Theme}", size => build(palette, size.Y / Units.Step, size.X / Units.Step).ToMesh());
        else Add($"{name}@{palette.Theme}", () => Things[name](palette));
    }

    /// <summary>Registers a piece of ground that only one place has, and that is made in every size.</summary>
    public static void AddOnlyToMeasure(string name, Func<double, double, Clay> build) =>
        Models.Add(name, size => build(size.Y / Units.Step, size.X / Units.Step).ToMesh());

    /// <summary>Registers a thing that only one place has.</summary>
    public static void AddOnly(string theme, string name, Func<Palette, Clay> body, params Part[] parts) => Add(theme, "", name, body, parts);

    /// <summary>Takes the place of the general thing in one theme; parts have the same names and seats, those not given are empty there.</summary>
    public static void Replace(string theme, string name, Func<Palette, Clay> body, params (string Name, Func<Palette, Clay> Build)[] parts) =>
        Replace(theme, name, body, null, parts);

    /// <summary>Takes the place of the general thing in one theme, where one of the parts has a seat of its own.</summary>
    public static void Replace(string theme, string name, Func<Palette, Clay> body, Part? moved, (string Name, Func<Palette, Clay> Build)[] parts)
    {
        bool IsPart(string part) => part.LastIndexOf('.') == name.Length && part.StartsWith(name, StringComparison.Ordinal);
        Add(theme, '@' + theme, name, body, [.. SeatsByName.Where(seat => IsPart(seat.Key)).Select(seat =>
        {
            string part = seat.Key[(name.Length + 1)..];
            if (moved?.Name == part) return moved.Value;
            return new Part(part, seat.Value, parts.FirstOrDefault(p => p.Name == part).Build ?? (_ => new Clay()));
        })]);
    }

    /// <summary>A registered thing as it looks in the place of a palette, to be put into another.</summary>
    public static Clay Make(this Palette p, string name) => (Wholes.GetValueOrDefault($"{name}@{p.Theme}") ?? Wholes[name])();

    /// <summary>Registers a look of a thing under its full name.</summary>
    public static void Add(string name, Func<Clay> whole)
    {
        Wholes[name] = whole;
        Models.Add(name, () => whole().ToMesh());
    }

    private static void Add(string theme, string suffix, string name, Func<Palette, Clay> body, Part[] parts)
    {
        var palette = Palettes.ByTheme[theme];
        Add(name + suffix, () => parts.Aggregate(body(palette), (whole, part) => whole.Add(part.Build(palette))));
        if (parts.Length > 0) Models.Add(name + ".body" + suffix, () => body(palette).ToMesh());
        foreach (var (part, (x, y, z), build) in parts)
        {
            SeatsByName.TryAdd($"{name}.{part}", (x, y, z));
            Models.Add($"{name}.{part}{suffix}", () => new Clay().Add(build(palette), (-x, -y, -z)).ToMesh(underside: true));
        }
    }
}
