namespace Velmora.Engine;

/// <summary>All models by name. The art registers how each is made; a theme's own variant is named "tree@space".</summary>
public static class Models
{
    private static readonly Named<Lazy<Mesh>> All = new();

    public static IReadOnlyCollection<string> Names => All.Names;

    public static void Add(string name, Func<Mesh> build) => All.Add(name, new Lazy<Mesh>(build));

    /// <summary>The mesh of a name, made at its first use from any thread; a variant that does not exist falls back to the plain model.</summary>
    public static Mesh? Find(string name) => All.Find(name)?.Value;
}
