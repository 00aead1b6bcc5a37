using Velmora.Engine;

namespace Velmora.Art;

/// <summary>One take of an effect in the making: notes, bubbles, air and thuds laid on a short tape.</summary>
public sealed class Sketch(double seconds, int take, SoundType type)
{
    private static readonly Echo Near = new(.45, 3500);
    private readonly Tape _tape = new(seconds, type == SoundType.GlobalSound ? 2 : 1, type == SoundType.LocalAmbient);
    private readonly Chance _chance = new(take * 31 + 7);

    /// <summary>A number that differs from take to take, for pieces that should not be all alike.</summary>
    public double Between(double low, double high) => _chance.Range((float)low, (float)high);

    /// <summary>A note of the shared scale: step 0 is F4, 5 is F5.</summary>
    public Sketch Note(
        Instrument with, int step, double at = 0, double gain = 1, double force = .6, double pan = 0, double room = .25, double length = .3)
    {
        using var strip = with.Play(Pitch.Step(step), length, force, take);
        _tape.Add(strip.Samples, at, gain * Between(.93, 1.07), pan, room);
        return this;
    }

    /// <summary>A drum at its own pitch, shifted by semitones.</summary>
    public Sketch Beat(Instrument drum, double at = 0, double gain = 1, double shift = 0, double force = .5)
    {
        using var strip = drum.Play(60 + shift + take * .4, 1, force, take);
        _tape.Add(strip.Samples, at, gain, room: .12);
        return this;
    }

    /// <summary>A round tone that glides from one pitch to another: bubbles, hops and toy motors.</summary>
    public Sketch Glide(double from, double to, double length, double at = 0, double gain = 1, double colour = .12, double wobble = 0)
    {
        using var strip = new Strip(length);
        var sound = strip.Samples;
        double phase = 0;
        for (int i = 0; i < sound.Length; i++)
        {
            double part = i / (double)sound.Length;
            phase += from * Math.Pow(to / from, part) * (1 + wobble * Math.Sin(part * length * 2 * Math.PI * 11)) / SoundTake.Rate;
            double turn = 2 * Math.PI * phase;
            sound[i] = (float)((Math.Sin(turn) + colour * Math.Sin(2 * turn) + colour * .4 * Math.Sin(3 * turn)) * Arch(part, .18));
        }
        _tape.Add(sound, at, gain);
        return this;
    }

    /// <summary>A drop of water: a short ring that bends upwards as its bubble closes.</summary>
    public Sketch Drop(double hertz, double at, double gain) => Glide(hertz, hertz * 1.25, 14 / hertz, at, gain, 0);

    /// <summary>Noise through a moving band: leaves, water, steam and whooshes. Peak is where on its way it is loudest.</summary>
    public Sketch Air(double from, double to, double length, double at = 0, double gain = 1, double peak = .35, double q = 1)
    {
        using var strip = new Strip(length);
        var sound = strip.Samples;
        var band = new BandFilter(from, q);
        var soft = new BandFilter(Math.Min(6000, Math.Max(from, to) * 3), .7);
        for (int i = 0; i < sound.Length; i++)
        {
            double part = i / (double)sound.Length;
            if (i % 64 == 0) band.Tune(from * Math.Pow(to / from, part), q);
            band.Feed(_chance.Range(-1f, 1f));
            soft.Feed(band.Band);
            sound[i] = (float)(soft.Low * Arch(part, peak));
        }
        _tape.Add(sound, at, gain, room: .1);
        return this;
    }

    /// <summary>Lays many small pieces in even steps, each a little off its place.</summary>
    public Sketch Scatter(int count, double loose, Action<double> piece)
    {
        for (int i = 0; i < count; i++) piece((i + loose * Between(-.5, .5) + .001) * seconds / count);
        return this;
    }

    /// <summary>An even bed of noise for loops: pieces that overlap so that their sum stays level.</summary>
    public Sketch Bed(double hertz, double q, double gain)
    {
        int pieces = Math.Max(4, (int)(seconds * 4));
        for (int i = 0; i < pieces; i++) Air(hertz, hertz, seconds / pieces * 2, i * seconds / pieces, gain, .5, q);
        return this;
    }

    public Recording Finish() => _tape.Finish(Near);

    private static double Arch(double part, double peak)
    {
        double side = part < peak ? part / peak : (1 - part) / (1 - peak);
        return Math.Sin(side * Math.PI / 2) * (part < peak ? 1 : side);
    }
}
