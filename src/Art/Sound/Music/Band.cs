using Velmora.Engine;

namespace Velmora.Art;

/// <summary>Plays the notes of a tune: every stroke is made once and laid wherever it returns, a little off the beat as people play.</summary>
public static class Band
{
    public static Recording Play(Tune tune)
    {
        var tape = new Tape(tune.Seconds, 2, loops: true);
        var chance = new Chance(3);
        var played = Arranger.Notes(tune).Select(note => (Note: note, At: Time(tune, note, chance), Gain: Gain(note, chance))).ToArray();
        foreach (var same in played.GroupBy(item => StrokeOf(item.Note)))
        {
            using var strip = same.Key.Play();
            foreach (var (note, at, gain) in same) tape.Add(strip.Samples, at, gain, note.Part.Pan, note.Part.Room);
        }
        return tape.Finish(tune.Room).At((double)SoundLevel.Music);
    }

    private static double Time(Tune tune, TuneNote note, Chance chance)
    {
        double whole = Math.Floor(note.Beat), part = note.Beat - whole;
        double swung = part < .5 ? part * 2 * tune.Swing : tune.Swing + (part - .5) * 2 * (1 - tune.Swing);
        return (whole + swung) * 60 / tune.Tempo + chance.Range(-1f, 1f) * (note.Part.Role == TuneRole.Bass ? .003 : .007);
    }

    private static double Gain(TuneNote note, Chance chance) => note.Part.Gain * (.35 + .65 * note.Force) * chance.Range(.92f, 1.08f);

    private static Stroke StrokeOf(TuneNote note) =>
        new(note.Part.With, note.Pitch, note.Part.With.Lasts ? (int)(note.Length * 20) : 0, (int)(note.Force * 4 + .5), (note.Bar + note.Pitch) % 2);

    /// <summary>A note as its player hears it; length in twentieths of a second, force in quarters.</summary>
    private readonly record struct Stroke(Instrument With, int Pitch, int Length, int Force, int Take)
    {
        public Strip Play() => With.Play(Pitch, Length / 20.0, Force / 4.0, Take);
    }
}
