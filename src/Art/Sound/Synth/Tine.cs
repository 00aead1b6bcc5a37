using System.Numerics;
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>An electric tine: one sine bends another, brightly at the stroke and softly after.</summary>
public sealed class Tine(double ring, double ratio, double bright) : Instrument
{
    protected override Strip Sound(double hertz, double seconds, double force, Chance chance)
    {
        double lasts = ring * Math.Pow(440 / hertz, .4);
        var strip = new Strip(lasts);
        var sound = strip.Samples;
        Complex bender = 1, turn = Complex.FromPolarCoordinates(1, 2 * Math.PI * hertz * ratio / SoundTake.Rate);
        double level = 1, fall = Math.Exp(-5 / (lasts * SoundTake.Rate)), stroke = 1, dull = Math.Exp(-9.0 / SoundTake.Rate);
        for (int i = 0; i < sound.Length; i++, bender *= turn, level *= fall, stroke *= dull)
        {
            double bend = bright * force * (.25 + stroke) * bender.Imaginary, edge = Math.Min(1, i / 95.0) * Math.Min(1, (sound.Length - i) / 3000.0);
            sound[i] = (float)(Math.Sin(2 * Math.PI * hertz * i / SoundTake.Rate + bend) * level * edge);
        }
        return strip;
    }
}
