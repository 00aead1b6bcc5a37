namespace Velmora.Art;

/// <summary>The lowest line of a tune: r, f and t are the root, fifth and third of the chord, n a step towards the next root.</summary>
public static class BassLine
{
    private const int Lowest = 38, Highest = 50;

    public static int Pitch(char sign, Chord chord, Chord next)
    {
        int root = Lay(chord.Bass), third = chord.Has(3) ? 3 : 4, fifth = chord.Has(7) ? 7 : 12;
        return sign switch
        {
            'r' => root,
            'f' => root + fifth > Highest ? root + fifth - 12 : root + fifth,
            't' => root + third,
            _ => Towards(Lay(next.Bass), root),
        };
    }

    /// <summary>The tone of the F major scale beside the next root, on the side from which the bass comes.</summary>
    private static int Towards(int next, int from)
    {
        int side = next >= from ? -1 : 1;
        return (next + side) % 12 is 0 or 2 or 4 or 5 or 7 or 9 or 10 ? next + side : next + 2 * side;
    }

    private static int Lay(int tone) => tone + 36 < Lowest ? tone + 48 : tone + 36;
}
