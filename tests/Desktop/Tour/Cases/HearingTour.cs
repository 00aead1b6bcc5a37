/*
 * Records the game's sound as one peak for each tenth of a second and checks music, silence when
 * away, and single short sounds. Music and engines are turned off halfway, so that each later
 * sound stands alone against silence.
 */
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>Listens to the real game. Time is counted in what it has played, so a busy machine changes nothing.</summary>
public sealed class HearingTour : TourCase
{
    private const float Audible = .005f;

    /// <summary>From here on the mixer bends the sound.</summary>
    private const float TooLoud = .8f;

    /// <summary>In tenths of a second.</summary>
    private const int Second = 10;

    protected override void Play()
    {
        Game.AwaitScene();
        var recording = new Recording(Desktop.SoundFile);

        HearMusic();
        Game.Leave(meanwhile: HearNothing);
        HearMusic();
        Game.Cheat(static () => EntryPoint.Controllers.Get<IAudioController>().MusicVolume = 0);
        Game.Cheat(static () =>
            Array.ForEach([.. Engine.Scenes.Active.All<TransportViewBase>()], static vehicle => vehicle.PauseSound("TruckEngineIdle")));
        HearNothing();
        HearOnce(() => Game.Click(nameof(ActivatePrestigeWindowButton)));
        HearOnce(() => Game.Press("Escape"));

        Assert.InRange(recording.Peaks.Max(), Audible, TooLoud);

        // Comparing the count with 20 also demands that 20 peaks exist; a shorter recording does
        // not pass.
        void HearMusic() => Game.Wait("music", () => recording.Peaks.TakeLast(2 * Second).Count(peak => peak > Audible) == 2 * Second);

        void HearNothing() => Game.Wait("silence", () => recording.Peaks.TakeLast(Second).All(peak => peak == 0));

        void HearOnce(Action deed)
        {
            // Peaks before the deed are left out.
            int from = recording.Peaks.Length;
            deed();
            Game.Wait("a sound", () => recording.Peaks[from..].Any(peak => peak > Audible));
            HearNothing();
            int[] sounding = [.. recording.Peaks[from..].Index().Where(tenth => tenth.Item > Audible).Select(tenth => tenth.Index)];
            // Measures from the first to the last audible tenth: 3 and 9 give 6, which passes. A
            // lone peak gives 0 and fails, as does anything over 10.
            Assert.InRange(sounding[^1] - sounding[0], 1, Second);
        }
    }
}
