namespace Velmora.Game;

/// <summary>Where berry trucks wait: they come in from the depot in the north, park side by side, and leave for the fields in the south.</summary>
internal static class TruckYard
{
    /// <summary>What is tall stands behind the trucks, as the player sees it.</summary>
    public static void Plant(Gardener plot) => plot.KeepFree(new(-10, -28, 26, 17)).Arrange("""
        ground/paving  35.6x12.5     9    9.6
        ground/paving  5.8x32.2     18.6 -12.7
        ground/paving  5.8x32.2     10.6 -12.7
        ground/paving  5.8x32.2      2.6 -12.7
        ground/paving  5.8x32.2     -5.4 -12.7
        ground/parking 5.4x15       18.6  -7.2
        ground/parking 5.4x15       10.6  -7.2
        ground/parking 5.4x15        2.6  -7.2
        ground/parking 5.4x15       -5.4  -7.2
        place/flowers               24    -2
        place/bush                  24    -9      0   .8
        place/flowers               24   -16     60
        place/tuft                  14.6 -18
        place/tuft                   6.6  -4     50
        place/tuft                  -1.4 -14    120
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
