/*
 * Dresses the town for its seasons in two ways. Decorate puts a set of props for each season into
 * one corner of the office garden, and only the everyday set is shown at first. PrepareNewYear
 * searches the finished town by the names of its things, gathers winter models under a hidden
 * object and hands them to LocationNewYearMeshChanger with the things of summer.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How the town is dressed up through the year, and most of all the office garden.</summary>
internal static class Seasons
{
    private const string Banners = "place/banner";

    /// <summary>What the snow changes at New Year.</summary>
    private static readonly string[] Snowed =
    [
        "ground/land", "ground/lawn", "ground/meadow", "ground/grass", "place/tree", "place/tree.light", "place/pine", "place/birch", "place/blossom",
        "place/bush", "place/hedge", "place/hedge.long", "place/tuft", "place/reeds", "place/flowers", "farm/fruit_tree", "farm/fruit_tree.gold",
        "farm/sunflowers", "farm/wheat", "farm/lavender", "farm/cabbages", "farm/pumpkins", "farm/scarecrow", "ground/glade", "park/tunnel",
    ];

    /// <summary>What does not stand outdoors at New Year.</summary>
    private static readonly string[] OfSummer = ["fountain", "place/picnic", "place/lounger"];

    /// <summary>
    /// The name of the season's enum value becomes part of the name, as in "props for NewYear", so
    /// renaming the value renames the part.
    /// </summary>
    public static string Props(CityEnvironmentType season) => $"props for {season}";

    public static string HiddenIn(CityEnvironmentType season) => $"hidden in {season}";

    public static void Decorate(Gardener garden)
    {
        // The sets share one middle because they take turns there; only the first one reserves
        // room.
        const float East = 27, North = -12;
        garden.Part(Props(CityEnvironmentType.None), East, North, new(12, 11)).Put("place/picnic", 0, 0).Put("place/bush", 4, -4);
        garden.Part(Props(CityEnvironmentType.NewYear), East, North, shown: false).Arrange("""
            place/new_year_tree 0   -1      0  1.6
            place/gifts         4    1     20  1.3
            place/gifts        -3.5  1.5  140  1.1
            place/snowman       1    4.5   30  1.2
            """);
        garden.Part(Props(CityEnvironmentType.ValentineDay), East, North, shown: false).Arrange("""
            place/blossom      0   -2      0  1.4
            place/heart       -5    3    135  1.3
            place/heart        5.5  4    135  1.1
            place/bench        0    3     45
            place/balloons     4    1
            place/balloons    -4    2     60
            place/flowers      2    5      0  1.3
            place/flowers     -3    5     70  1.3
            """);
        // Shown from the start, unlike the festive props, and its places count from the middle of
        // the garden.
        garden.Part(HiddenIn(CityEnvironmentType.ValentineDay)).Put(Banners, 9, -6).Put(Banners, 3, -14);
    }

    /// <summary>Must come when the town, or the park, has all its things.</summary>
    public static void PrepareNewYear(SceneObject location, SceneObject town)
    {
        var newYear = new SceneObject("new year", location);
        // Switched off before it gets its models, so that no snow shows yet.
        newYear.SetActive(false);
        // Hidden things count too, or whatever is shown later would have no winter model. A thing
        // with several components comes up once for each, hence Distinct.
        var things = town.GetAllBelow<Component>(inactiveToo: true)
            .Select(static part => part.Object).Distinct().ToLookup(static thing => thing.Name);
        // One model is enough for each name, however many things bear it. The list is compared
        // with the name up to the first space or "@", but the model keeps what follows a space:
        // "place/bush a@b" matches "place/bush" and gives "place/bush a@winter".
        foreach (string name in things.Select(static kind => kind.Key).Where(static name => Snowed.Contains(name.Split(' ', '@')[0])))
            new SceneObject(name, newYear).Add(new ModelView { Model = name.Split('@')[0] + "@winter" });
        // A name that the town lacks gives an empty group in the lookup, not an error.
        LocationNewYearMeshChanger.Build(location, town, newYear, [.. OfSummer.SelectMany(name => things[name])]);
    }
}
