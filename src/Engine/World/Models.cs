using System.Collections.Concurrent;
using System.Globalization;
using System.Numerics;

namespace Velmora.Engine;

/// <summary>
/// All models by name. The art registers how each is made; a theme's own variant is named "tree@space". Pieces of ground are made to
/// measure: "ground/lawn 48x30" is 48 units wide (to the right) and 30 long (forward).
/// </summary>
public static class Models
{
    private static readonly Named<Recipe> All = new();
    private static readonly Named<Func<Vector2, Mesh>> ToMeasure = new();
    private static readonly ConcurrentDictionary<string, Recipe> Measured = new();

    /// <summary>
    /// How a model is made. Its mesh stays only as long as it is in use: most of the large ones are never seen but in a picture that is
    /// drawn once.
    /// </summary>
    private sealed class Recipe(Func<Mesh> build)
    {
        private readonly WeakReference<Mesh?> _made = new(null);

        public Mesh Make()
        {
            lock (_made)
            {
                if (_made.TryGetTarget(out var mesh)) return mesh;
                mesh = build();
                // What stands in the world stays long, so it keeps no spare room.
                mesh.Vertices.TrimExcess();
                mesh.Indices.TrimExcess();
                _made.SetTarget(mesh);
                return mesh;
            }
        }
    }

    public static IReadOnlyCollection<string> Names => All.Names;

    /// <summary>Models whose name has to be followed by a size.</summary>
    public static IReadOnlyCollection<string> NamesToMeasure => ToMeasure.Names;

    public static void Add(string name, Func<Mesh> build) => All.Add(name, new Recipe(build));

    /// <summary>Registers a model that is made in every size it is asked for: across, and forward.</summary>
    public static void Add(string name, Func<Vector2, Mesh> build) => ToMeasure.Add(name, build);

    /// <summary>The mesh of a name, made unless it is in use already, from any thread; where a variant does not exist, the plain model.</summary>
    public static Mesh? Find(string name) => All.Find(name)?.Make() ?? (name.Contains(' ') ? FindMeasured(name) : null);

    /// <summary>The art can make it; asking does not.</summary>
    public static bool Has(string name) =>
        All.Find(name) is not null || (name.IndexOf(' ', StringComparison.Ordinal) is > 0 and var size && ToMeasure.Find(name[..size]) is not null);

    private static Mesh? FindMeasured(string name)
    {
        int size = name.IndexOf(' ', StringComparison.Ordinal), variant = name.IndexOf('@', StringComparison.Ordinal);
        if (variant < 0) variant = name.Length;
        if (name[(size + 1)..variant].Split('x') is not [var across, var forward]) return null;
        if (ToMeasure.Find(name[..size] + name[variant..]) is not { } build) return null;
        return Measured.GetOrAdd(name, _ => new Recipe(() => build(new Vector2(Number(across), Number(forward))))).Make();
    }

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
