using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// A little film that the town's people play: what stands on its set, and one clip that moves it all. The set counts from the middle of the
/// screen, to the right and up. Its first moment already shows something, and the slogan is the punch line.
/// </summary>
/// <param name="width">So much of the set is seen even on a phone; elsewhere it is up to four times as much.</param>
public abstract class Film(string name, string slogan, float width)
{
    /// <summary>What is always seen of a set from top to bottom; the lowest 180 belong to the slogan.</summary>
    internal const float Height = 1120;

    /// <summary>In seconds.</summary>
    public const double Length = 5;

    public static IReadOnlyList<Film> All { get; } = [new PieFilm(), new TruckFilm(), new JamFilm(), new BushFilm()];

    public string Name => name;

    internal Phrase Slogan => slogan;

    internal float Width => width;

    /// <summary>Builds the set, from back to front, and tells how everything on it moves by its name.</summary>
    internal abstract Clip Shoot(Area set);

    /// <summary>Clouds up to the upper edge of the tallest phone.</summary>
    private protected static void AddClouds(Area set)
    {
        foreach (var (x, y, size) in new[]
                 {
                     (-390, 270, 300), (400, 200, 260), (-980, 200, 340), (900, 260, 380),
                     (250, 620, 360), (-260, 820, 420), (340, 1000, 300), (-330, 1290, 360),
                 })
            set.Icon("loading/cloud", size).At(x, y, from: Corner.Bottom);
    }

    /// <summary>Houses at the foot of the sky, as wide as the widest window.</summary>
    private protected static void AddStreet(Area set)
    {
        const float Width = 1500, Ground = -120, Aside = 150;
        AddClouds(set);
        set.Plate("film/lawn").At(0, -Ground, from: Corner.Top);
        for (int i = -1; i <= 1; i++) Put(set, "stage/street", i * Width + Aside, Ground - 20);
    }

    /// <summary>What is put on it stands between 190 and 270 below the middle, and behind it an actor can hide.</summary>
    private protected static void AddCounter(Area set)
    {
        const float Width = 1600, Top = 190, Thickness = 94;
        var counter = set.Plate("film/counter").At(0, Top, from: Corner.Top).Named("counter");
        for (float x = -1.5f; x < 2; x++) counter.Plate("film/valance").At(x * Width, Thickness, from: Corner.Top);
    }

    /// <summary>Stands something on a point by the middle of its foot.</summary>
    private protected static Area Put(Area set, string picture, float x, float y, string name = "picture") =>
        set.Plate(picture).At(x, y, from: Corner.Bottom).Named(name);

    /// <summary>An actor behind the counter. Each face is a part with the name of its mood.</summary>
    private protected static Area PutActor(Area set, string who, float x, params ReadOnlySpan<string> moods)
    {
        const float Floor = -250;
        var actor = set.Box(who).At(x, Floor, from: Corner.Bottom);
        foreach (string mood in moods) Put(actor, $"film/{who}.{mood}", 0, 0, mood);
        return actor;
    }
}
