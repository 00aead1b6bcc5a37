namespace Velmora.Engine;

/// <summary>All lights by name. The art registers one for each theme; a name without one gets the plain daylight.</summary>
public static class Lights
{
    private static readonly Dictionary<string, Light> All = [];
    private static readonly Light Daylight = new();

    public static IReadOnlyCollection<string> Names => All.Keys;

    public static void Add(string name, Light light) => All[name] = light;

    public static Light Find(string name) => All.GetValueOrDefault(name, Daylight);
}
