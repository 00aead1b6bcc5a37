/*
 * Mixes pure tones into memory and judges the samples, so no sound device is needed. A click would
 * show as a step between neighbouring samples that is larger than the tone's own slope allows.
 */
namespace Velmora.Engine.Desktop.Tests;

public class MixerTests
{
    private const int Second = SoundTake.Rate;

    [Fact]
    public void A_loop_has_no_seam_at_any_speed()
    {
        var mixer = new Mixer();
        // Half a second at 240 cycles a second is 120 whole cycles, so the take itself joins
        // without a step and a seam could come only from the mixer.
        mixer.Play(Tone(240, seconds: .5f), loop: true, position: 0).Set(.5f, .5f, 1.3f, false);
        Assert.True(LargestStep(Mix(mixer, 3 * Second)) < Steepness(240 * 1.3f, .5f));
    }

    [Fact]
    public void Starting_midway_changing_pausing_and_stopping_never_click()
    {
        var mixer = new Mixer();
        var heard = new List<float>();
        void Hear() => heard.AddRange(Mix(mixer, Second / 10));

        // 1.0025 seconds are 100.25 cycles, the crest of the wave: a start without a fade would
        // jump straight to .7.
        var voice = mixer.Play(Tone(100, seconds: 5), loop: false, position: 1.0025);
        voice.Set(.7f, .7f, 1, false);
        Hear();
        voice.Set(.1f, .1f, 1, false);
        Hear();
        voice.Set(.7f, .7f, 1, true);
        Hear();
        Assert.Equal(0, heard[^1]);
        voice.Set(.7f, .7f, 1, false);
        Hear();
        voice.Stop();
        Hear();
        Assert.Equal(0, heard[^1]);
        Assert.True(LargestStep([.. heard]) < .02f);
    }

    [Fact]
    public void Each_side_has_its_own_volume_and_a_crowd_never_overdrives()
    {
        var mixer = new Mixer();
        mixer.Play(Tone(300, seconds: 1), false, 0).Set(.5f, 0, 1, false);
        var sound = Mix(mixer, Second / 10);
        // Samples alternate, left at even places and right at odd ones.
        Assert.Equal(.5f, sound.Where((_, i) => i % 2 == 0).Max(), .01f);
        Assert.All(sound.Where((_, i) => i % 2 == 1), sample => Assert.Equal(0, sample));

        // Thirty equal tones in step would add up to far more than 1 without a limit.
        for (int i = 0; i < 30; i++) mixer.Play(Tone(300, seconds: 1), false, 0).Set(1, 1, 1, false);
        Assert.All(Mix(mixer, Second / 10), sample => Assert.InRange(sample, -1, 1));
    }

    private static SoundTake Tone(float pitch, float seconds) =>
        new([.. Enumerable.Range(0, (int)(seconds * Second)).Select(i => (short)(short.MaxValue * MathF.Sin(i * pitch * MathF.Tau / Second)))], 1);

    private static float[] Mix(Mixer mixer, int frames)
    {
        var sound = new float[frames * 2];
        mixer.Mix(sound);
        return sound;
    }

    /// <summary>Between neighbours on the left.</summary>
    private static float LargestStep(float[] sound) => Enumerable.Range(1, sound.Length / 2 - 1).Max(i => MathF.Abs(sound[2 * i] - sound[2 * i - 2]));

    /// <summary>
    /// A sine is steepest where it crosses zero, by volume * pitch * tau / rate for each sample; 5
    /// % is added for rounding.
    /// </summary>
    private static float Steepness(float pitch, float volume) => volume * pitch * MathF.Tau / Second * 1.05f;
}
