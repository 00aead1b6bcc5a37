using System.Diagnostics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>What the game's own rules cost, without window and sound.</summary>
internal static class GameWork
{
    /// <summary>Milliseconds from an empty data folder to the first frame that can be played, with no code compiled before.</summary>
    public static double Start()
    {
        using var host = new TestHost(start: GameScenes.Register);
        var watch = Stopwatch.StartNew();
        host.Load(LoadCanvas.MainSceneName);
        host.StepUntil(static () => EntryPoint.GameLoaded);
        return watch.Elapsed.TotalMilliseconds;
    }
}
