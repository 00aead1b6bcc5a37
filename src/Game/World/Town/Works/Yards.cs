namespace Velmora.Game;

/// <summary>The factory's two long yards with the loaders' tracks: one track runs through both, others leave it between the buildings.</summary>
internal static class Yards
{
    /// <summary>The track through all yards, counted from their middle, and how wide tracks are.</summary>
    private const float Through = 8.5f, Track = 9.5f;

    /// <summary>From the middle of the yards to their kerbs.</summary>
    private const float Edge = 32.4f;

    /// <summary>From one row of machines to the next.</summary>
    private const float Row = 25;

    /// <summary>From the depot over the tanks to the pit; gardens in the east.</summary>
    public static void Syrup(Gardener yard)
    {
        float south = -yard.Size.Y / 2, width = yard.Size.X;
        const float Gate = 30;
        yard.Pave("ground/track", Through, Gate / 2, Track, yard.Size.Y - Gate);
        West(yard, south + 39.5f);
        West(yard, south + 67.5f);
        Lamps(yard, south + 36, 3, 29);
        SyrupWorks.Depot(yard.Part("depot yard", 0, south + 17, new(width, 34)));
        SyrupWorks.Tanks(yard.Part("tank yard", -14.5f, south + 53.5f, new(35, 17)));
        SyrupWorks.Pit(yard.Part("pit yard", -14.5f, south + 98, new(35, 50)));
        foreach (var (north, length) in ((float, float)[])[(south + 50, 26), (south + 80, 26), (south + 108, 24)])
        {
            yard.Pave("ground/grass", 23, north, 17, length);
            Nature.Corner(yard.Part("garden", 23, north, new(16, length)));
        }
    }

    /// <summary>Ovens, slicers and temperers in three rows; the track runs between the second line and the third.</summary>
    public static void Works(Gardener yard)
    {
        float south = -yard.Size.Y / 2, first = south + 18;
        yard.Pave("ground/track", Through, 0, Track, yard.Size.Y);
        foreach (int row in (int[])[0, 1, 3])
        {
            West(yard, south + 5.5f + row * Row);
            East(yard, south + 5.5f + row * Row);
        }
        Lamps(yard, south + 12, 3, Row);
        Areas(yard, south + 5.5f + 2 * Row);
        Production.Rows(yard, first, Row);
    }

    /// <summary>Before the last row the yard ends at a fence; it opens in two steps as the factory rises through its tiers.</summary>
    private static void Areas(Gardener yard, float north)
    {
        yard.Part("second area fence").Line("place/fence.wood", new(-26, north), new(-6, north), 10, 90).Put("place/sign", 1, north, 45, 1.2f);
        West(yard.Part("second area road", shown: false), north);
        yard.Part("second area road border", shown: false).Put("place/barrier", 15, north).Put("place/cone", 15, north - 4.5f)
            .Put("place/cone", 15, north + 4.5f);
        East(yard.Part("third area road", shown: false), north);
        yard.Part("third area road border", shown: false).Put("place/planter", 31, north - 2.6f).Put("place/planter", 31, north + 2.6f);
        yard.Part("third area closed").Put("place/tree.light", 19, north, 30).Put("place/bush", 24, north + 1).Put("place/tree", 28, north - 1, 70);
    }

    /// <summary>Along the track through the yards.</summary>
    private static void Lamps(Gardener yard, float first, int count, float every)
    {
        const float Beside = Through + Track / 2 + 1;
        for (int i = 0; i < count; i++) yard.Put("place/lamp", Beside, first + i * every);
    }

    private static void West(Gardener yard, float north) => Branch(yard, north, -Edge, Through - Track / 2);

    private static void East(Gardener yard, float north) => Branch(yard, north, Through + Track / 2, Edge);

    private static void Branch(Gardener yard, float north, float from, float to) =>
        yard.Pave("ground/track", (from + to) / 2, north, Track, to - from, 90);
}
