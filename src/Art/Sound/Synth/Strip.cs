using System.Buffers;
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>A sound in the making, on borrowed memory: thousands are made at every start, and each is laid on a tape at once.</summary>
public readonly ref struct Strip : IDisposable
{
    private readonly float[] _borrowed;

    public Strip(double seconds)
    {
        int length = (int)(seconds * SoundTake.Rate);
        _borrowed = ArrayPool<float>.Shared.Rent(length);
        Samples = _borrowed.AsSpan(0, length);
        Samples.Clear();
    }

    public Span<float> Samples { get; }

    public void Dispose() => ArrayPool<float>.Shared.Return(_borrowed);
}
