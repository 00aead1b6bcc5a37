using System.Numerics;
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>A breath, bow or soft organ tone that holds: harmonics, a late vibrato and some air, with round edges.</summary>
public sealed class Held(double attack, double release, double vibrato, double air, double spread, params double[] harmonics) : Instrument
{
    public override bool Lasts => true;

    protected override Strip Sound(double hertz, double seconds, double force, Chance chance)
    {
        var strip = new Strip(seconds + release);
        var sound = strip.Samples;
        if (spread == 0) Add(sound, hertz, 1, force, chance);
        else
        {
            Add(sound, hertz, .72, force, chance);
            Add(sound, hertz * (1 + spread), .28, force, chance);
        }
        int rise = (int)(attack * SoundTake.Rate), fade = (int)(release * SoundTake.Rate);
        for (int i = 0; i < sound.Length; i++)
        {
            float edge = Math.Min(Math.Min(1, i / (float)rise), (sound.Length - i) / (float)fade);
            sound[i] *= edge < 1 ? edge * edge * (3 - 2 * edge) : 1;
        }
        return strip;
    }

    private void Add(Span<float> sound, double hertz, double share, double force, Chance chance)
    {
        var breath = new BandFilter(hertz * 2, 2);
        double[] levels = [.. harmonics.Select((level, i) => share * level * (i == 0 ? 1 : .5 + .5 * force))];
        Complex tone = Complex.FromPolarCoordinates(1, spread > 0 ? chance.Range(0f, 6f) : 0), turn = 1;
        for (int i = 0; i < sound.Length; i++)
        {
            if (i % 16 == 0)
            {
                turn = Complex.FromPolarCoordinates(1, 2 * Math.PI * hertz * (1 + Bend(i / (double)SoundTake.Rate)) / SoundTake.Rate);
                tone /= tone.Magnitude;
            }
            tone *= turn;
            double before = 0, now = tone.Imaginary, sum = now * levels[0];
            for (int h = 1; h < levels.Length; h++)
            {
                (before, now) = (now, 2 * tone.Real * now - before);
                sum += now * levels[h];
            }
            if (air > 0)
            {
                breath.Feed(chance.Range(-1f, 1f));
                sum += breath.Band * air * share * (i < attack * 2 * SoundTake.Rate ? 2 : 1);
            }
            sound[i] += (float)sum;
        }
    }

    /// <summary>The tone slides up into its pitch and begins to sway after a quarter of a second.</summary>
    private double Bend(double time) =>
        vibrato * (Math.Clamp((time - .25) * 2.5, 0, 1) * Math.Sin(2 * Math.PI * 5.1 * time) - 2.5 * Math.Exp(-time * 40));
}
