using System.Numerics;
using System.Runtime.InteropServices;
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>One part of a ringing body: its pitch against the lowest, its level, and how long it rings against the lowest.</summary>
public readonly record struct Partial(double Ratio, double Gain, double Ring);

/// <summary>A bar, tine or string that is struck once and rings: fading partials and the soft knock of the mallet.</summary>
public sealed class Struck(double ring, double attack, double knock, double knockHertz, params Partial[] partials) : Instrument
{
    protected override Strip Sound(double hertz, double seconds, double force, Chance chance)
    {
        double lasts = ring * Math.Pow(440 / hertz, .55);
        var strip = new Strip(lasts * .85);
        var sound = strip.Samples;
        foreach (var partial in partials)
        {
            double speed = hertz * partial.Ratio, level = partial.Gain * chance.Range(.9f, 1.1f);
            if (speed > 9000) continue;
            level *= Math.Pow(.6 + .5 * force, Math.Min(3, partial.Ratio - 1)) / (1 + Math.Pow(speed / 5000, 4));
            Ring(sound, speed, level, lasts * partial.Ring);
        }
        Knock(sound, force, chance);
        int rise = (int)(attack * SoundTake.Rate), fade = sound.Length / 5;
        for (int i = 0; i < rise; i++) sound[i] *= .5f - .5f * MathF.Cos(MathF.PI * i / rise);
        for (int i = 1; i <= fade; i++) sound[^i] *= i / (float)fade;
        return strip;
    }

    /// <summary>A sine that falls by 60 dB in the given time; each group of samples is made from the two groups before it.</summary>
    private static void Ring(Span<float> sound, double hertz, double level, double seconds)
    {
        int wide = Vector<double>.Count, end = Math.Min(sound.Length, (int)(seconds * SoundTake.Rate));
        double fall = Math.Pow(10, -3 / (seconds * SoundTake.Rate)), turn = 2 * Math.PI * hertz / SoundTake.Rate;
        double a = 2 * Math.Pow(fall, wide) * Math.Cos(turn * wide), b = Math.Pow(fall, 2 * wide);
        Span<double> start = stackalloc double[2 * wide];
        for (int i = 0; i < start.Length; i++) start[i] = level * Math.Pow(fall, i) * Math.Sin(turn * i);
        Vector<double> last = new(start), now = new(start[wide..]);
        foreach (ref var group in MemoryMarshal.Cast<float, Vector<float>>(sound[..end]))
        {
            group += Vector.Narrow(last, now);
            last = a * now - b * last;
            now = a * last - b * now;
        }
    }

    private void Knock(Span<float> sound, double force, Chance chance)
    {
        var filter = new BandFilter(knockHertz * (.7 + .6 * force), .8);
        int end = Math.Min(sound.Length, SoundTake.Rate / 20);
        for (int i = 0; i < end; i++)
        {
            filter.Feed(chance.Range(-1f, 1f) * Math.Exp(-i / (.006 * SoundTake.Rate)));
            sound[i] += (float)(filter.Low * knock * force * Math.Min(1, (end - i) / 200.0));
        }
    }
}
