using System.Diagnostics;
using static SDL.SDL3;

namespace Velmora.Engine.Desktop;

/// <summary>Spaces the frames evenly and lets the processor rest in between.</summary>
internal sealed class Pacing
{
    private readonly Stopwatch clock = Stopwatch.StartNew();
    private double frameBegan, due;

    /// <summary>Waits until the next frame is due and tells the seconds since the last one; a rate of 0 never waits.</summary>
    public double NextFrame(int rate)
    {
        double now = clock.Elapsed.TotalSeconds;
        double period = rate > 0 ? 1d / rate : 0;
        due = Math.Max(due + period, now);
        if (due - now is > 0 and var rest) SDL_DelayNS((ulong)(rest * 1e9));

        now = clock.Elapsed.TotalSeconds;
        double passed = now - frameBegan;
        frameBegan = now;
        return passed;
    }
}
