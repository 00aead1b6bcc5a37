using System.Numerics;
using System.Runtime.InteropServices;
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>A tape of one or two sides on which sounds are laid; a looping tape is a ring and so has no seam.</summary>
public sealed class Tape
{
    private readonly bool _loops;
    private readonly float[][] _sides;
    private readonly float[] _sent;

    public Tape(double seconds, int sides, bool loops)
    {
        int length = (int)Math.Round(seconds * SoundTake.Rate);
        _loops = loops;
        _sides = [.. Enumerable.Range(0, sides).Select(_ => new float[length])];
        _sent = new float[length];
    }

    /// <summary>Lays a sound at a time in seconds; pan runs from -1 to 1, room is the share that the walls hear.</summary>
    public void Add(ReadOnlySpan<float> sound, double at, double gain, double pan = 0, double room = .15)
    {
        int start = (int)Math.Round(at * SoundTake.Rate);
        if (_loops) start = (start % _sent.Length + _sent.Length) % _sent.Length;
        double angle = (pan + 1) * Math.PI / 4;
        for (int from = Math.Max(0, -start); from < sound.Length && start + from < _sent.Length;)
        {
            int count = Math.Min(sound.Length - from, _sent.Length - start - from);
            var part = sound.Slice(from, count);
            Lay(part, _sides[0].AsSpan(start + from), _sides.Length == 1 ? gain : gain * Math.Cos(angle) * 1.414);
            if (_sides.Length > 1) Lay(part, _sides[1].AsSpan(start + from), gain * Math.Sin(angle) * 1.414);
            Lay(part, _sent.AsSpan(start + from), gain * room);
            from += count;
            if (_loops) start -= _sent.Length;
        }
    }

    public Recording Finish(Echo room)
    {
        room.Answer(_sent, _sides, _loops);
        if (_loops)
        {
            int start = Stillest();
            foreach (float[] side in _sides) Turn(side, start);
            return new Recording(_sides, true);
        }
        int end = _sent.Length;
        float floor = _sides.Max(side => side.Max(Math.Abs)) * .001f;
        while (end > 1 && Level(end - 1) < floor) end--;
        return new Recording([.. _sides.Select(side => Trim(side, end))], false);
    }

    private static void Lay(ReadOnlySpan<float> sound, Span<float> tape, double gain)
    {
        var groups = MemoryMarshal.Cast<float, Vector<float>>(sound);
        var under = MemoryMarshal.Cast<float, Vector<float>>(tape[..sound.Length]);
        for (int i = 0; i < groups.Length; i++) under[i] += groups[i] * (float)gain;
        for (int i = groups.Length * Vector<float>.Count; i < sound.Length; i++) tape[i] += sound[i] * (float)gain;
    }

    private float Level(int at)
    {
        float level = 0;
        foreach (float[] side in _sides) level += Math.Abs(side[at]);
        return level;
    }

    /// <summary>The stillest sample of the last 30 ms before the downbeat: there a loop can start out of silence.</summary>
    private int Stillest() => Enumerable.Range(_sent.Length - SoundTake.Rate * 3 / 100, SoundTake.Rate * 3 / 100).MinBy(Level);

    /// <summary>Turns the ring in place, so that it begins at the given sample.</summary>
    private static void Turn(float[] side, int start)
    {
        Array.Reverse(side, 0, start);
        Array.Reverse(side, start, side.Length - start);
        Array.Reverse(side);
    }

    /// <summary>Cuts the silent end, takes out any offset and fades the last third, so that tails stay short.</summary>
    private static float[] Trim(float[] side, int end)
    {
        float[] kept = side[..end];
        int fade = Math.Min(end / 3, SoundTake.Rate * 2 / 5);
        float slow = 0;
        for (int i = 0; i < end; i++)
        {
            slow += .004f * (kept[i] - slow);
            kept[i] -= slow;
            if (end - i <= fade) kept[i] *= .5f - .5f * MathF.Cos(MathF.PI * (end - i - 1) / fade);
        }
        return kept;
    }
}
