using System.Numerics;

namespace Velmora.Game;

/// <summary>The factory's two long yards with the loaders' tracks: one track runs through both, others leave it between the buildings.</summary>
internal static class Yards
{
    /// <summary>The track through all yards, counted from their middle, and how wide tracks are.</summary>
    private const float Through = 8.5f, Track = 9.5f;

    /// <summary>From the depot over the tanks to the pit; gardens in the east.</summary>
    public static void Syrup(Gardener yard)
    {
        float south = -yard.Size.Y / 2, width = yard.Size.X;
        yard.Pave("ground/track", Through, 20, Track, 83).Pave("ground/track", -12, south + 39.5f, Track, 31, 90).Pave("ground/track", -12, south + 67.5f, Track, 31, 90);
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
        float south = -yard.Size.Y / 2;
        yard.Pave("ground/track", Through, 0, Track, yard.Size.Y - 4);
        for (int row = 0; row < 4; row++) yard.Pave("ground/track", -14.5f, south + 5.5f + row * 25, Track, 35, 90).Pave("ground/track", 22.5f, south + 5.5f + row * 25, Track, 18, 90);
        Production.Rows(yard, south + 18);
    }
}
