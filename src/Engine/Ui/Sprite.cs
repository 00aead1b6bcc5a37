using System.Numerics;

namespace Velmora.Engine;

/// <summary>What the interface shows by name. How it is drawn is its look: a plate, a drawing, a picture file or a picture of a model.</summary>
public sealed record Sprite(string Name, Vector2 Size, SpriteLook Look);

/// <summary>One of <see cref="Plate"/>, <see cref="Drawing"/>, <see cref="PictureFile"/> and <see cref="ModelPicture"/>.</summary>
public abstract record SpriteLook;

/// <summary>A picture that came with the game, by the name of its file without ending.</summary>
public sealed record PictureFile(string File) : SpriteLook;

/// <summary>A model as the location shows it, drawn once on clear ground and kept: by default under the location's own camera and sun.</summary>
public sealed record ModelPicture(string Model) : SpriteLook
{
    /// <summary>Turn of the model around the vertical axis, in degrees.</summary>
    public float Heading { get; init; }

    /// <summary>How far the camera looks down, in degrees.</summary>
    public float Pitch { get; init; } = 42;

    /// <summary>A name of <see cref="Lights"/>.</summary>
    public string Light { get; init; } = "";

    /// <summary>In pixels; the model fills it as far as it can.</summary>
    public int Width { get; init; } = 256;
    public int Height { get; init; } = 256;

    /// <summary>Above 0 the picture shows so many world units from left to right, around the model's origin, and cuts off the rest.</summary>
    public float Span { get; init; }

    /// <summary>Of the picture's corners, in pixels.</summary>
    public float Radius { get; init; }
}

/// <summary>All sprites by name. The art registers them; a theme's own variant is named "ribbon@space".</summary>
public static class Sprites
{
    private static readonly Named<Sprite> All = new();
    private static readonly Dictionary<string, string[]> Sheets = [];
    private static readonly Plate Box = new(new PlateLayer(Colour.White));

    public static IReadOnlyCollection<string> Names => All.Names;

    public static void Add(Sprite sprite) => All.Add(sprite.Name, sprite);

    /// <summary>Names a sheet and the sprites on it, by index, as texts show them.</summary>
    public static void AddSheet(string sheet, params string[] sprites) => Sheets[sheet] = sprites;

    /// <summary>The sprite of a name. One that the art lacks is reported, and a plain white box stands in for it.</summary>
    public static Sprite Get(string name)
    {
        if (Find(name) is { } sprite) return sprite;
        MissingArt.Report("sprite", name);
        return new Sprite(name, new Vector2(100), Box);
    }

    /// <summary>Pictures of things follow the <see cref="Variant"/>; plates and drawn signs do so only when they are asked to.</summary>
    public static Sprite? Find(string name) =>
        All.Find(Variant.Of(name)) is { Look: ModelPicture or PictureFile } picture ? picture : All.Find(name);

    public static Sprite? Find(string sheet, int index) =>
        Sheets.TryGetValue(sheet, out var names) && (uint)index < names.Length ? Find(names[index]) : null;
}
