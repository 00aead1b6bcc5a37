using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// The moment after the player has ended something by himself: he has left a window, come home, or come back to the game. What comes then looks like
/// the answer to his click, and disturbs nothing that he has begun. Whatever comes next ends it, and so does he when he presses anything.
/// </summary>
public static class NaturalBreak
{
    /// <summary>In seconds. Later, he is already on his way to something else.</summary>
    private const double Length = .6;

    private static double _ends = double.NegativeInfinity;
    private static bool _isNew;

    static NaturalBreak() => Host.AddReset(nameof(NaturalBreak), End);

    public static bool IsNow => Clock.RealTime < _ends;

    public static void Begin()
    {
        (_ends, _isNew) = (Clock.RealTime + Length, true);
        QuietMoment.ForgetWish();
    }

    /// <summary>Called in every frame. Behind the loading screen it waits for him.</summary>
    /// <returns>Whether one has begun since the last frame.</returns>
    internal static bool Follow(bool isPlayerBusy)
    {
        if (isPlayerBusy || Touches.IsAnyDown) End();
        else if (Host.IsWorldCovered && IsNow) _ends = Clock.RealTime + Length;
        bool hasBegun = _isNew;
        _isNew = false;
        return hasBegun;
    }

    private static void End() => (_ends, _isNew) = (double.NegativeInfinity, false);
}
