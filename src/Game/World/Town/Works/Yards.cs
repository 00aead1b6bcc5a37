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
        Loops(yard, south);
        foreach (var (north, length) in ((float, float)[])[(south + 50, 26), (south + 108, 24)])
        {
            yard.Pave("ground/grass", 23, north, 17, length);
            Nature.Corner(yard.Part("garden", 23, north, new(16, length)));
        }
        Banner(yard.Part("lawn", 23, south + 80, new(17, 26)));
    }

    /// <summary>Ovens, slicers and temperers in three rows; the track runs between the second line and the third.</summary>
    public static void Works(Gardener yard)
    {
        float south = -yard.Size.Y / 2, first = south + 18;
        yard.Pave("ground/track", Through, 0, Track, yard.Size.Y);
        for (int row = 0; row < 4; row++)
        {
            West(yard, south + 5.5f + row * Row);
            if (row != 2) East(yard, south + 5.5f + row * Row);
        }
        Lamps(yard, south + 12, 3, Row);
        Areas(yard, south + 5.5f + 2 * Row);
        Production.Rows(yard, first, Row);
    }

    /// <summary>What closes the loaders' loops beside the tracks, and where they park.</summary>
    private static void Loops(Gardener yard, float south) => yard.Part("loops", 0, south).Arrange("""
        ground/paving  4.9x37.2   -14.8   32.4   90
        ground/paving  9.5x1.2    -32.8   39.5   90
        ground/paving  9x1.4      -28      -.1
        ground/paving  6x35.6     -14     81.6   90
        ground/paving  6x6.6      -28.8   75.5
        ground/paving  6x22       -29.3  112.1
        ground/paving  8x4.9      -24     105.6  90
        ground/parking 4.6x10      -3.4   33.2   90
        ground/parking 4.6x10       6     72.9
        ground/parking 4.6x10       5.6  113
        ground/parking 4.6x10      11.4  113
        """);

    /// <summary>The factory's sign at Factory Lane; it moves on as the factory grows.</summary>
    private static void Banner(Gardener lawn)
    {
        lawn.Pave("ground/grass", 0, 0, lawn.Size.X, lawn.Size.Y).KeepFree(new(3, -10, 7, 10));
        lawn.Part("road banner", 5, -4).Put("place/billboard", 0, 0, 90, .8f);
        for (int i = 0; i < 3; i++) lawn.Part("road banner place", 5, -4 + i * 4);
        lawn.Scatter("place/flowers place/bush place/tuft", 9, 1.6f, 2);
    }

    /// <summary>The last row lies behind a fence, which opens in two steps as the factory rises through its tiers.</summary>
    /// <param name="track">The one before that row.</param>
    private static void Areas(Gardener yard, float track)
    {
        float fence = track + Track / 2 + .8f;
        yard.Part("second area fence").Line("place/fence.wood", new(-26, fence), new(-4, fence), 10, 90)
            .Put("place/tree.light", 19, track, 30).Put("place/bush", 24, track + 1).Put("place/tree", 28, track - 1, 70);
        East(yard.Part("second area road", shown: false), track);
        yard.Part("second area road border", shown: false).Put("place/barrier", -7.5f, fence, 90).Put("place/barrier", 22.5f, fence, 90);
        yard.Part("third area road", shown: false).Pave("ground/path", -14.3f, fence, 1.6f, 36, 90).Pave("ground/path", 22.8f, fence, 1.6f, 19, 90);
        yard.Part("third area road border", shown: false).Put("place/flowers", 15, fence + .6f).Put("place/flowers", 17.5f, fence + .6f, 60);
        yard.Part("third area closed").Put("place/cone", 14.5f, fence).Put("place/cone", -1, fence);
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
