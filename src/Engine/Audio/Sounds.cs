namespace Velmora.Engine;

/// <summary>All sounds by the name of their clip. The art registers how each is made; a place's own variant is named "Music@space".</summary>
public static class Sounds
{
    private static readonly Named<ISoundClip> All = new();

    public static IReadOnlyCollection<string> Names => All.Names;

    public static void Add(string name, ISoundClip clip) => All.Add(name, clip);

    /// <summary>The clip of a name; a variant that does not exist falls back to the plain clip.</summary>
    public static ISoundClip? Find(string name) => All.Find(name);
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
