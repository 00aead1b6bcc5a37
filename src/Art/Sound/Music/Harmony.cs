namespace Velmora.Art;

/// <summary>The chord on one beat of a tune and the four notes that the hands play for it.</summary>
public readonly record struct Harmony(Chord Chord, int[] Voices)
{
    /// <summary>The harmony of every beat; the last chord leads into the first.</summary>
    public static Harmony[] Of(Tune tune)
    {
        Chord[] beats = [.. tune.Sections.SelectMany(section => section.Bars).SelectMany(bar =>
        {
            string[] names = bar.Split(' ');
            return Enumerable.Range(0, tune.Beats).Select(beat => Chord.Parse(names[beat * names.Length / tune.Beats]));
        })];
        int[]? voices = null;
        var voiced = new Harmony[beats.Length];
        for (int i = 0; i < 2 * beats.Length; i++)
        {
            int beat = i % beats.Length;
            if (voices is null || beats[beat].Name != beats[(beat + beats.Length - 1) % beats.Length].Name)
                voices = beats[beat].Voice(voices);
            voiced[beat] = new Harmony(beats[beat], voices);
        }
        return voiced;
    }

    /// <summary>The nearest chord tone that lies at least a third under a note.</summary>
    public int Below(int pitch)
    {
        var tones = Chord.Tones;
        return Enumerable.Range(3, 12).Select(down => pitch - down).First(note => tones.Contains(note % 12));
    }
}
