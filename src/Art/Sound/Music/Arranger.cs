/*
 * Walks a tune's sections in order and flattens their parts into one list of notes, which
 * Band.Play then times, groups and mixes. Lead and Under parts follow melody text through Sing;
 * other roles repeat a bar pattern through Strike. Both look up chords by beat counted from the
 * start of the tune. Beats stay straight here, because Band adds the swing later, while lengths
 * are already in seconds.
 */
namespace Velmora.Art;

/// <summary>
/// Turns a tune into notes. Pattern signs, one a step, "." for silence: 1 to 9 is a stroke and its force; a to d a chord voice from
/// low to high, A to D the same an octave up; the bass has its own (see <see cref="BassLine"/>).
/// </summary>
public static class Arranger
{
    public static List<TuneNote> Notes(Tune tune)
    {
        List<TuneNote> notes = [];
        var chords = Harmony.Of(tune);
        int first = 0;
        foreach (var section in tune.Sections)
        {
            // A Lead or Under part with an empty pattern sings the section's melody; one with its
            // own text sings that instead.
            foreach (var part in section.Parts)
                notes.AddRange(part.Role is TuneRole.Lead or TuneRole.Under
                    ? Sing(tune, part, part.Pattern == "" ? section.Melody : part.Pattern, first, chords)
                    : Strike(tune, part, section.Bars.Length, first, chords));
            // Without this the next section would land on top of this one and read its chords.
            first += section.Bars.Length;
        }
        return notes;
    }

    private static IEnumerable<TuneNote> Sing(Tune tune, TunePart part, string melody, int first, Harmony[] chords)
    {
        foreach (var (bar, step, length, pitch) in Melody.Read(melody, tune.Beats * 2))
        {
            // Steps are half beats: bar 8, step 3 in four-beat bars gives beat 33.5 and force .5.
            double beat = (first + bar) * tune.Beats + step / 2.0, force = step % 4 == 0 ? .8 : step % 2 == 0 ? .65 : .5;
            // An Under part skips notes of one step and takes its pitch from the chord by way of
            // Below; only Lead uses Late.
            if (part.Role == TuneRole.Lead)
                yield return new(beat + part.Late, length * 30 / tune.Tempo, pitch + part.Shift, force, part, first + bar);
            else if (length > 1)
                yield return new(beat, length * 30 / tune.Tempo, chords[(int)beat].Below(pitch) + part.Shift, force, part, first + bar);
        }
    }

    private static IEnumerable<TuneNote> Strike(Tune tune, TunePart part, int bars, int first, Harmony[] chords)
    {
        string[] patterns = part.Pattern.Split('|');
        for (int bar = first; bar < first + bars; bar++)
        {
            string pattern = patterns[(bar - first) % patterns.Length];
            // A pattern fills its bar whatever its number of signs: eight signs over four beats
            // make steps of half a beat.
            double step = tune.Beats / (double)pattern.Length;
            for (int i = 0; i < pattern.Length; i++)
            {
                if (pattern[i] == '.') continue;
                // A note rings until the next sign or the bar's end: at tempo 100, the r of
                // "r...f..." lasts 4 * .5 * .6 = 1.2 s.
                double inBar = i * step, beat = bar * tune.Beats + inBar, length = (1 + Rest(pattern, i)) * step * 60 / tune.Tempo;
                double force = char.IsDigit(pattern[i]) ? (pattern[i] - '0') / 9.0 : inBar == 0 ? .75 : inBar % 1 == 0 ? .62 : .48;
                int[] pitches = Pitches(part.Role, pattern[i], chords, (int)beat, (bar + 1) * tune.Beats);
                for (int n = 0; n < pitches.Length; n++)
                {
                    // On whole beats the strum starts with the first pitch, between them with the
                    // last, like down and up strokes.
                    int strings = inBar % 1 == 0 ? n : pitches.Length - 1 - n;
                    yield return new(beat + part.Strum * strings * tune.Tempo / 60, length, pitches[n] + part.Shift, force, part, bar);
                }
            }
        }
    }

    /// <summary>How many silent steps follow a sign.</summary>
    private static int Rest(string pattern, int at) => pattern[(at + 1)..].TakeWhile(sign => sign == '.').Count();

    /// <summary>
    /// The modulo lets a bass n in the last bar lead to the tune's first chord, as the tune loops.
    /// </summary>
    private static int[] Pitches(TuneRole role, char sign, Harmony[] chords, int beat, int nextBar) => role switch
    {
        TuneRole.Chords => chords[beat].Voices,
        TuneRole.Voices => [chords[beat].Voices[char.ToLowerInvariant(sign) - 'a'] + (char.IsUpper(sign) ? 12 : 0)],
        TuneRole.Bass => [BassLine.Pitch(sign, chords[beat].Chord, chords[nextBar % chords.Length].Chord)],
        _ => [60],
    };
}
