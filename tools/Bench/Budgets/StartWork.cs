using System.Diagnostics;

namespace Velmora.Bench;

/// <summary>How long a player waits, from the start of the process until the loading screen has gone and the factory is whole.</summary>
internal static class StartWork
{
    /// <param name="isFirst">No light has been kept yet.</param>
    public static IEnumerable<Figure> Measure(string what, string data, bool isFirst)
    {
        using var game = new ShownGame(data, ShownGame.Small);
        game.Await(() => game.IsWhole);
        double seconds = (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds;
        yield return isFirst
            ? new Figure($"{what}, with empty caches", seconds, "s")
            : new Figure($"{what} to the whole first view", seconds, "s", 3.5);
        if (isFirst) game.Settle();
    }
}
