namespace Velmora.Engine;

/// <summary>All sounds by the name of their clip. The art registers how each is made; a place's own variant is named "Music@space".</summary>
public static class Sounds
{
    private static readonly Dictionary<string, ISoundClip> All = [];

    public static IReadOnlyCollection<string> Names => All.Keys;

    public static void Add(string name, ISoundClip clip) => All[name] = clip;

    /// <summary>The clip of a name; a variant that does not exist falls back to the plain clip.</summary>
    public static ISoundClip? Find(string name)
    {
        if (All.TryGetValue(name, out var clip)) return clip;
        int at = name.IndexOf('@', StringComparison.Ordinal);
        return at > 0 ? Find(name[..at]) : null;
    }
}

/// <summary>One sound of the game in one or more takes, which are made while the game runs.</summary>
public interface ISoundClip
{
    /// <summary>Seconds from start to end; known before any take is made.</summary>
    double Length { get; }

    /// <summary>
    /// The take to play now, or none: it is not made yet (a loop may ask again every frame), or the last one was taken so recently
    /// that the ear could not part them. Never waits. The time is in seconds.
    /// </summary>
    SoundTake? Next(double now);
}
