using System.Diagnostics;

namespace Velmora.Engine.Desktop;

/// <summary>How long a frame may spend on pictures that can wait: all such work does one piece, and more while time is left.</summary>
/// <param name="isSpare">The work is for what is not in view, and must never hold up what is.</param>
internal sealed class FrameTime(bool isSpare = false)
{
    private static readonly TimeSpan Usual = TimeSpan.FromMilliseconds(4), WhileNothingIsThere = TimeSpan.FromMilliseconds(40);

    private long _start;

    public bool IsSpare => isSpare;

    /// <summary>Nothing is shown yet, so that nothing can stumble.</summary>
    public bool IsGenerous { get; set => field = value && !isSpare; }

    public bool IsLeft => Stopwatch.GetElapsedTime(_start) < (IsGenerous ? WhileNothingIsThere : Usual);

    public void Begin() => _start = Stopwatch.GetTimestamp();
}
