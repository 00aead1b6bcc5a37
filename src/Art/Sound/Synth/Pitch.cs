namespace Velmora.Art;

/// <summary>Names, numbers and frequencies of notes, and the one scale that all tonal effects share.</summary>
public static class Pitch
{
    private static readonly int[] Pentatonic = [0, 2, 4, 7, 9];

    /// <summary>Step of the F major pentatonic scale as a note number: 0 is F4, 5 is F5, negative steps go below.</summary>
    public static int Step(int step) => 65 + 12 * (int)Math.Floor(step / 5.0) + Pentatonic[(step % 5 + 5) % 5];

    public static double Hertz(double note) => 440 * Math.Pow(2, (note - 69) / 12);

    /// <summary>Reads "f5", "bb4" or "c#3" as a note number; c4 is 60.</summary>
    public static int Parse(string name) => Class(name[..^1]) + 12 * (name[^1] - '0' + 1);

    /// <summary>Reads "f", "bb" or "C#" as semitones above C.</summary>
    public static int Class(string name)
    {
        int tone = "c d ef g a b".IndexOf(char.ToLowerInvariant(name[0]), StringComparison.Ordinal);
        return (tone + name.Count(sign => sign == '#') - name[1..].Count(sign => sign == 'b') + 12) % 12;
    }
}
