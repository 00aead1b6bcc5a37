using System.Runtime.Intrinsics;
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>A small warm room: eight echoes that feed each other and lose their highs. Ring is the time to fall by 60 dB.</summary>
public sealed class Echo(double ring, double damp = 4500)
{
    /// <summary>In samples; no two share a factor, or the echoes would ring on one pitch.</summary>
    private static readonly int[] Delays = [563, 643, 733, 811, 907, 997, 1103, 1213];
    private const int Size = 2048;
    private static readonly Vector256<float>[] Ears =
        [Vector256.Create(.35f, 0, -.35f, 0, .35f, 0, -.35f, 0), Vector256.Create(0, .35f, 0, -.35f, 0, .35f, 0, -.35f)];

    /// <summary>Adds the room's answer to every side; the end of a loop is heard first, so that its start carries the ring.</summary>
    public void Answer(float[] sent, float[][] sides, bool loops)
    {
        var echoes = new float[Size * 8];
        var keep = Vector256.Create([.. Delays.Select(delay => (float)Math.Pow(10, -3 * delay / (ring * SoundTake.Rate)))]);
        var dull = Vector256<float>.Zero;
        float open = (float)(1 - Math.Exp(-2 * Math.PI * damp / SoundTake.Rate)), bass = 0;
        for (int n = loops ? -Math.Min(sent.Length, (int)(ring * 1.3 * SoundTake.Rate)) : 0; n < sent.Length; n++)
        {
            float input = sent[n < 0 ? n + sent.Length : n];
            bass += .06f * (input - bass);
            var heard = Vector256.Create(At(0), At(1), At(2), At(3), At(4), At(5), At(6), At(7));
            dull += open * (heard * keep - dull);
            (Vector256.Create(input - bass - Vector256.Sum(dull) * .25f) + dull).CopyTo(echoes, (n & Size - 1) * 8);
            if (n < 0) continue;
            for (int side = 0; side < sides.Length; side++) sides[side][n] += Vector256.Sum(dull * Ears[side]);

            float At(int line) => echoes[(n - Delays[line] & Size - 1) * 8 + line];
        }
    }
}
