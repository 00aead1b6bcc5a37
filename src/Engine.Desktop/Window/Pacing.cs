using System.Diagnostics;
using static SDL.SDL3;

namespace Velmora.Engine.Desktop;

/// <summary>Spaces the frames evenly and lets the processor rest in between.</summary>
/// <param name="now">Seconds since any moment.</param>
/// <param name="rest">Waits for so many seconds.</param>
internal sealed class Pacing(Func<double> now, Action<double> rest)
{
    /// <summary>By this share a rate may be missed, so that every picture lasts as many refreshes of the screen as the others.</summary>
    private const double Leeway = .05;

    /// <summary>Where the screen keeps the time, frames come this much too early for it.</summary>
    private const double Early = .05;

    private double _frameBegan = now(), _due;

    public Pacing() : this(static () => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency, static seconds => SDL_DelayNS((ulong)(seconds * 1e9)))
    {
    }

    /// <summary>How many refreshes of the screen the pictures are to last.</summary>
    public int Refreshes { get; private set; } = 1;

    /// <summary>Waits until the next frame is due and tells the seconds since the last one; a rate of 0 never waits.</summary>
    /// <param name="refreshRate">That of the screen; 0 when it is not known.</param>
    /// <param name="screenKeepsTime">Who shows a picture comes back only when it is seen.</param>
    public double NextFrame(int rate, double refreshRate, bool screenKeepsTime)
    {
        double began = now();
        _due = Math.Max(_due + Period(rate, refreshRate, screenKeepsTime), began);
        if (_due > began) rest(_due - began);

        began = now();
        double passed = began - _frameBegan;
        _frameBegan = began;
        return passed;
    }

    private double Period(int rate, double refreshRate, bool screenKeepsTime)
    {
        Refreshes = 1;
        if (rate == 0) return 0;
        double refreshes = refreshRate / rate, whole = Math.Round(refreshes);
        if (whole < 1 || Math.Abs(refreshes / whole - 1) > Leeway) return 1d / rate;
        Refreshes = (int)whole;
        return whole / refreshRate * (screenKeepsTime ? 1 - Early : 1);
    }
}
