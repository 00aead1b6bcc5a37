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

    static NaturalBreak() => Host.AddReset(nameof(NaturalBreak), End);

    public static bool IsNow => Clock.RealTime < _ends;

    public static void Begin()
    {
        _ends = Clock.RealTime + Length;
        QuietMoment.ForgetWish();
    }

    /// <summary>Called in every frame. Behind the loading screen it waits for him.</summary>
    internal static void Follow(bool isPlayerBusy)
    {
        if (isPlayerBusy || Touches.All is [.., { Phase: not TouchPhase.Ended }]) End();
        else if (Host.IsWorldCovered && IsNow) Begin();
    }

    private static void End() => _ends = double.NegativeInfinity;
}
