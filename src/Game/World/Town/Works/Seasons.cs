using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How the office garden is dressed up through the year.</summary>
internal static class Seasons
{
    private const string Garden = "office garden", Banners = "place/banner", Fountain = "fountain";

    /// <summary>Trees that are firs at New Year.</summary>
    private static readonly string[] Trees = ["place/tree", "place/tree.light", "place/blossom"];

    public static string Props(CityEnvironmentType season) => $"props for {season}";

    public static string HiddenIn(CityEnvironmentType season) => $"hidden in {season}";

    public static void Decorate(Gardener garden)
    {
        const float East = 27, North = -12;
        garden.Part(Props(CityEnvironmentType.None), East, North, new(12, 11)).Put("place/picnic", 0, 0).Put("place/bush", 4, -4);
        garden.Part(Props(CityEnvironmentType.NewYear), East, North, shown: false).Arrange("""
            place/pine         0   -1      0  1.5
            produce/box        4.5  1     20   .55
            produce/box.fine   2.5  4    -15   .6
            produce/box       -1.5  4.5   50   .5
            produce/box.fine   4.5 -3     70   .5
            """);
        garden.Part(Props(CityEnvironmentType.ValentineDay), East, North, shown: false).Arrange("""
            place/blossom      0   -2      0  1.4
            place/bench        0    3     45
            place/balloons     4    1
            place/balloons    -4    2     60
            place/flowers      2    5      0  1.3
            place/flowers     -3    5     70  1.3
            """);
        garden.Part(HiddenIn(CityEnvironmentType.ValentineDay)).Put(Banners, 9, -6).Put(Banners, 3, -14);
    }

    /// <summary>Must come when the garden has all its trees.</summary>
    public static void PrepareNewYear(SceneObject location)
    {
        var garden = location.FindChildRecursive(Garden)!;
        var newYear = new SceneObject("new year", garden);
        newYear.SetActive(false);
        foreach (string tree in Trees) new SceneObject(tree, newYear).Add(new ModelView { Model = "place/pine" });
        LocationNewYearMeshChanger.Build(location, garden, newYear, garden.FindChildRecursive(Fountain)!);
    }
}
