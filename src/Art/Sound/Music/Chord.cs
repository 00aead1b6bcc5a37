namespace Velmora.Art;

/// <summary>A chord symbol such as "Gm7", "C9sus" or "C7/E": its bass and the tones that the hands play above it.</summary>
public sealed record Chord(string Name, int Bass, int[] Tones)
{
    private const int Lowest = 53, Highest = 72;

    /// <summary>Tones above the root for the hands; where the bass has the root anyway, richer ones stand in.</summary>
    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["6"] = [0, 4, 7, 9], ["maj7"] = [0, 4, 7, 11], ["m7"] = [0, 3, 7, 10], ["7"] = [0, 4, 7, 10],
        ["maj9"] = [2, 4, 7, 11], ["9sus"] = [2, 5, 7, 10], ["sus"] = [0, 5, 7], ["sus2"] = [0, 2, 7],
    };

    public static Chord Parse(string name)
    {
        string[] parts = name.Split('/');
        int letters = parts[0].Length > 1 && parts[0][1] is 'b' or '#' ? 2 : 1, root = Pitch.Class(parts[0][..letters]);
        return new(name, parts.Length > 1 ? Pitch.Class(parts[1]) : root, [.. Kinds[parts[0][letters..]].Select(tone => (root + tone) % 12)]);
    }

    /// <summary>Whether the hands play the tone that many semitones above the bass.</summary>
    public bool Has(int interval) => Tones.Contains((Bass + interval) % 12);

    /// <summary>Four notes between f3 and c5 that move least from the chord before and do not rub against each other.</summary>
    public int[] Voice(int[]? before)
    {
        int[] notes = [.. Enumerable.Range(Lowest, Highest - Lowest + 1).Where(note => Tones.Contains(note % 12))], best = [];
        double least = double.MaxValue;
        for (int a = 0; a < notes.Length; a++)
            for (int b = a + 1; b < notes.Length; b++)
                for (int c = b + 1; c < notes.Length; c++)
                    for (int d = c + 1; d < notes.Length; d++)
                    {
                        int[] voices = [notes[a], notes[b], notes[c], notes[d]];
                        double cost = Cost(voices, before);
                        if (cost < least) (least, best) = (cost, voices);
                    }
        return best;
    }

    private double Cost(int[] voices, int[]? before)
    {
        double cost = Math.Abs(voices.Average() - (Lowest + Highest) / 2.0) * .5 + Tones.Count(tone => voices.All(voice => voice % 12 != tone)) * 30;
        for (int i = 1; i < 4; i++)
        {
            cost += (voices[i] - voices[i - 1]) switch { 1 => 20, 2 => i == 3 ? 3 : 1, > 8 => 6, _ => 0 };
            cost += Array.IndexOf(voices, voices[i] - 13) >= 0 ? 15 : 0;
        }
        return before is null ? cost : cost + voices.Zip(before, (now, then) => Math.Abs(now - then)).Sum(move => move > 4 ? move * 2 : move);
    }
}
