using Velmora.Engine;

namespace Velmora.Tour;

/// <summary>Stops the game between two frames: while it draws the next one into its window, a picture would show half of each.</summary>
internal static class Standstill
{
    private static readonly AutoResetEvent Stopped = new(false), MayGoOn = new(false);

    /// <summary>False for a hidden game, which draws nothing.</summary>
    public static bool Begin()
    {
        if (Host.Suspended) return false;
        Host.Post(static () =>
        {
            Stopped.Set();
            MayGoOn.WaitOne();
        });
        return Stopped.WaitOne();
    }

    public static bool End() => MayGoOn.Set();
}
