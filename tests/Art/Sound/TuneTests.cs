/*
 * Checks tunes as written notes against their chords, one tune as a finished recording, and the
 * jukebox, which answers null until a recording is ready. The check of notes needs no sound and so
 * covers each tune; recordings are kept to one full tune and two short ones.
 */
using Velmora.Engine;

namespace Velmora.Art.Tests;

public class TuneTests
{
    public static TheoryData<string> Names => [.. GameSounds.Tunes.Select(item => item.Name)];

    private static Tune Named(string name) => GameSounds.Tunes.First(item => item.Name == name).Tune;

    /// <summary>A semitone beside a note of the chord hurts where the ear expects rest.</summary>
    [Theory, MemberData(nameof(Names))]
    public void No_melody_rubs_against_its_chord_on_a_strong_beat(string name)
    {
        var tune = Named(name);
        var chords = Harmony.Of(tune);
        int strong = tune.Beats == 3 ? 3 : 2;
        // The first strong beat is the next multiple at or after the start: with 2, a note on beat
        // 3 is first checked on 4. Length is in seconds and becomes beats through the tempo; .01
        // leaves out a beat on which the note just ends.
        foreach (var note in Arranger.Notes(tune).Where(note => note.Part is { Role: TuneRole.Lead, Late: 0 }))
            for (double beat = Math.Ceiling(note.Beat / strong) * strong; beat < note.Beat + note.Length * tune.Tempo / 60 - .01; beat += strong)
                Assert.DoesNotContain(chords[(int)beat % chords.Length].Voices, voice => note.Pitch - voice is -1 or 1 or 13);
    }

    [Fact]
    public void A_tune_keeps_its_level_and_closes_without_a_seam()
    {
        var recording = Band.Play(AsiaTune.Tune);
        Assert.Equal((double)SoundLevel.Music, Loudness.Of(recording), .3);
        Assert.InRange(recording.Peak, 0, .9f);
        Assert.InRange(recording.Edge, 0, .1);
    }

    [Fact]
    public void The_jukebox_plays_what_was_asked_for_last()
    {
        Tune first = Short("F6"), second = Short("Dm7 | Gm7");
        var jukebox = new Jukebox();
        Assert.Null(jukebox.Play(first));
        Assert.Null(jukebox.Play(second));
        // Each poll asks for the second tune again, so it stays the one wanted last.
        Assert.True(SpinWait.SpinUntil(() => jukebox.Play(second) is not null, TimeSpan.FromMinutes(1)));
        Assert.Equal(second.Seconds, jukebox.Play(second)!.Length, .001);
        Assert.Null(jukebox.Play(first));
    }

    private static Tune Short(string chords) =>
        new("", 120, 4, .5, new Echo(1), new TuneSection("", chords, "", new TunePart(TuneRole.Chords, Instruments.Ukulele, 1, "5...")));
}
