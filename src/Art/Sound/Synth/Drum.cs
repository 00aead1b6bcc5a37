using Velmora.Engine;

namespace Velmora.Art;

/// <summary>A drum, shaker or brush: a tone that drops and noise through a band; the note only nudges its pitch.</summary>
public sealed class Drum(double tone, double drop, double ring, double noise, double noiseHertz, double noiseRing, double attack = .002) : Instrument
{
    protected override Strip Sound(double hertz, double seconds, double force, Chance chance)
    {
        var strip = new Strip(Math.Max(ring, noiseRing) + attack);
        var sound = strip.Samples;
        var band = new BandFilter(noiseHertz * (.85 + .3 * force), 1.1);
        var soft = new BandFilter(7000, .7);
        double phase = 0, tuned = tone * hertz / Pitch.Hertz(60);
        for (int i = 0; i < sound.Length; i++)
        {
            double time = i / (double)SoundTake.Rate, rise = Math.Min(1, time / attack), left = 1 - i / (double)sound.Length;
            phase += tuned * (1 + drop * Math.Exp(-time * 45)) / SoundTake.Rate;
            band.Feed(chance.Range(-1f, 1f));
            soft.Feed(band.Band * Math.Exp(-Math.Max(0, time - attack) * 6.9 / noiseRing));
            double skin = ring > 0 ? Math.Sin(2 * Math.PI * phase) * Math.Exp(-time * 6.9 / ring) : 0;
            sound[i] = (float)((skin + soft.Low * noise) * rise * rise * Math.Min(1, left * 6));
        }
        return strip;
    }
}
