/*
 * Plays the real game on a spare desktop and judges its sound by the peaks in the desktop's sound
 * file. The test passes the first windows, hears music, silence while minimised, and music again.
 * Music is then turned off, because HearOnce needs silence around a window's sound.
 */
using System.Numerics;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>Listens to the real game. Time is counted in what it has played, so a busy machine changes nothing.</summary>
public sealed class HearingTests : IDisposable
{
    private const float Audible = .005f;

    /// <summary>From here on the mixer bends the sound.</summary>
    private const float TooLoud = .8f;

    /// <summary>In tenths of a second.</summary>
    private const int Second = 10;

    private readonly SpareDesktop desktop = new(560, 1000);
    private readonly PlayersData data = new();

    [TourFact]
    public void Music_plays_until_the_player_leaves_and_a_window_is_heard_once_as_it_opens_and_closes()
    {
        using var game = new PlayedGame(desktop, data, new Album("hearing"), new Vector2(540, 960));
        var recording = new Recording(desktop.SoundFile);
        game.Click($"{nameof(ChooseLanguageWindow)}/OK");
        game.Click($"{nameof(PrivacyWindowView)}/{nameof(ButtonLook)}");
        game.See(nameof(CurrencyPanelView));
        game.SeeNo(nameof(LoadCanvas));

        HearMusic();
        game.LeaveAndReturn(meanwhile: HearNothing);
        HearMusic();
        game.TurnMusicOff();
        HearNothing();
        HearOnce(() => game.Click(nameof(ActivatePrestigeWindowButton)));
        HearOnce(game.PressEscape);

        Assert.InRange(recording.Peaks.Max(), Audible, TooLoud);
        Assert.Equal("", game.Quit());

        // Counting to 20 also demands that 20 tenths have been recorded; All would pass on fewer.
        void HearMusic() => game.Wait("music", () => recording.Peaks.TakeLast(2 * Second).Count(peak => peak > Audible) == 2 * Second);

        void HearNothing() => game.Wait("silence", () => recording.Peaks.TakeLast(Second).All(peak => peak == 0));

        // Measures from the first audible tenth to the last, after a full second of silence. Sound
        // in tenths 3, 4 and 6 gives 6 - 3 = 3, which passes; a lone tenth gives 0 and fails, as
        // does a span over 10.
        void HearOnce(Action deed)
        {
            int from = recording.Peaks.Length;
            deed();
            game.Wait("a sound", () => recording.Peaks[from..].Any(peak => peak > Audible));
            HearNothing();
            int[] sounding = [.. recording.Peaks[from..].Index().Where(tenth => tenth.Item > Audible).Select(tenth => tenth.Index)];
            Assert.InRange(sounding[^1] - sounding[0], 1, Second);
        }
    }

    /// <summary>
    /// The game is disposed at the end of the test method, before its desktop and data folder go.
    /// </summary>
    public void Dispose()
    {
        desktop.Dispose();
        data.Dispose();
    }
}
