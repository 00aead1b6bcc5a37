namespace Velmora.Game;

/// <summary>Where berry trucks wait: they come in from the depot in the north, park side by side, and leave for the fields in the south.</summary>
internal static class TruckYard
{
    /// <summary>What is tall stands behind the trucks, as the player sees it.</summary>
    public static void Plant(Gardener plot) => plot.KeepFree(new(-10, -28, 26, 17)).Arrange("""
        ground/asphalt 36.8x45.9     8.5  -5.9
        ground/parking 7.4x16       18.6  -7.2
        ground/parking 7.4x16       10.6  -7.2
        ground/parking 7.4x16        2.6  -7.2
        ground/parking 7.4x16       -5.4  -7.2
        ground/path 15x40          -17.4  -5
        transport/garage           -18     0     90  1    10
        transport/pump             -13   -15     90
        transport/tyres            -20   -16
        place/keg.blue             -21   -21
        place/keg                  -18   -22
        place/cone                 -11.5  15
        place/bench                 -2    21     90
        place/hedge.long            13    23.5   90   .9   6
        place/tree                 -21    22      0  1.2   4
        place/blossom              -11    23     40  1     4
        """).Busy(-12, -9, 70, "people/builder").Scatter("place/flowers place/bush place/tuft place/flowers", 12, 1.6f, 2.5f);
}
