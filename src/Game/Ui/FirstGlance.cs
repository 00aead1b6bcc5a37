using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The first moment of something that has come by itself. Whoever clicks within it means what was there before.</summary>
public struct FirstGlance
{
    /// <summary>In seconds.</summary>
    public const double Length = 1.2;

    /// <summary>Seconds without a click that end it for somebody who clicks all the time, and its greatest length for him.</summary>
    private const double Hesitation = .6, Longest = 3;

    private double _began, _ends;

    public readonly bool IsOver => Clock.RealTime >= _ends;

    public void Begin(double length = Length)
    {
        _began = Clock.RealTime;
        _ends = _began + length;
    }

    /// <summary>A click in it shows that the player has not looked up yet.</summary>
    public void Prolong() => _ends = Math.Max(_ends, Math.Min(Clock.RealTime + Hesitation, _began + Longest));
}
