using System.Diagnostics;
using Velmora.Driver;

namespace Velmora.Bench;

/// <summary>
/// Kills the late game at random moments while it earns and buys. After each start the player must own exactly what he owned at some moment
/// between two deals, and no longer ago than the end of the last frame whose save was written: what he owned is known from the lines of the
/// killed process.
/// </summary>
internal sealed class KilledGame(int seed)
{
    /// <summary>After so many kills the save is the first again, so that there is always something left to buy.</summary>
    public const int LivesOfASave = 10;

    private const int MostDeals = 25, LongestDelayMilliseconds = 12;

    private readonly Random chance = new(seed);
    private readonly SortedDictionary<string, int> deals = [];

    /// <summary>All that the player has owned in the last life, and which of it he owned when the last frame ended.</summary>
    private readonly List<string> owned = [];
    private int settled;

    private string lastDeal = "";
    private int kills, midSave, torn, lost, failed;

    public static int Run(int times, int seed)
    {
        string root = Directory.CreateTempSubdirectory("velmora-killed").FullName;
        var (first, data) = (Path.Combine(root, "first"), Path.Combine(root, "data"));
        LateGame.PrepareUnfinished(first);
        var trial = new KilledGame(seed);
        for (int life = 0; life < times; life++)
        {
            if (life % LivesOfASave == 0) trial.BeginWith(first, data);
            trial.Live(data, seed * times * LivesOfASave + life);
            if (life % LivesOfASave == LivesOfASave - 1 || life == times - 1) trial.OnlyLook(data);
            if (life % 20 == 19) Console.WriteLine(trial.Summary);
        }
        Directory.Delete(root, true);
        Console.WriteLine(string.Join(", ", trial.deals.Select(static pair => $"{pair.Value} {pair.Key}")));
        Console.WriteLine(trial.Summary);
        return trial.torn + trial.lost + trial.failed == 0 ? 0 : 1;
    }

    private string Summary =>
        $"killed {kills} times during {deals.Values.Sum()} deals, {midSave} times with a step half saved: {torn} torn, {lost} set back, {failed} failed";

    private void BeginWith(string first, string data)
    {
        if (Directory.Exists(data)) Directory.Delete(data, true);
        LateGame.Copy(first, data);
        owned.Clear();
    }

    /// <summary>The kill comes a random time after a random deal has begun.</summary>
    private void Live(string data, int life)
    {
        using var game = Start(data, life);
        int last = deals.Values.Sum() + chance.Next(1, MostDeals);
        Listen(game, () => deals.Values.Sum() >= last);
        var delay = TimeSpan.FromMilliseconds(LongestDelayMilliseconds * chance.NextDouble() * chance.NextDouble());
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < delay;) Thread.SpinWait(10);
        if (chance.Next(2) == 0) AwaitHalfAStep(data);
        End(game);
        while (game.StandardOutput.ReadLine() is { } line) Hear(line);
        kills++;
        if (Directory.EnumerateFiles(data, "*.undo", SearchOption.AllDirectories).Any()) midSave++;
    }

    /// <summary>A step is written within a millisecond or two, which kills by chance alone would seldom hit.</summary>
    private static void AwaitHalfAStep(string data)
    {
        string save = Path.GetDirectoryName(Directory.EnumerateFiles(data, "*.sa", SearchOption.AllDirectories).First())!;
        string undo = Path.Combine(save, "step.undo");
        long start = Stopwatch.GetTimestamp();
        while (!File.Exists(undo) && Stopwatch.GetElapsedTime(start).TotalSeconds < 1) { }
    }

    private void OnlyLook(string data)
    {
        using var game = Start(data, LivesOfASave - 1);
        string? line;
        while ((line = game.StandardOutput.ReadLine()) is not null && !line.StartsWith(DealingGame.Found, StringComparison.Ordinal)) { }
        if (line is null) failed++;
        else Hear(line);
        End(game);
    }

    private static Process Start(string data, int life) => OwnProcess.Start("deal-until-killed", data, $"{life}");

    private static void End(Process game)
    {
        game.Kill();
        game.WaitForExit();
    }

    private void Listen(Process game, Func<bool> isEnough)
    {
        while (!isEnough() && game.StandardOutput.ReadLine() is { } line) Hear(line);
        if (!isEnough()) failed++;
    }

    private void Hear(string line)
    {
        if (line == DealingGame.FrameEnded) settled = owned.Count - 1;
        else if (After(DealingGame.Owns) is { } now) owned.Add(now);
        else if (After(DealingGame.Deals) is { } kind) deals[lastDeal = kind] = deals.GetValueOrDefault(kind) + 1;
        else if (After(DealingGame.Found) is { } found) Judge(found);

        string? After(string word) => line.StartsWith(word, StringComparison.Ordinal) ? line[word.Length..] : null;
    }

    private void Judge(string found)
    {
        int moment = owned.LastIndexOf(found);
        if (owned.Count > 0 && moment < settled)
        {
            if (moment < 0) torn++;
            else lost++;
            var (expected, actual) = (Holdings.Parse(owned[settled]), Holdings.Parse(found));
            var differences = expected.Differences(actual).Select(name => $"{name} {actual[name]} for {expected[name]}");
            Console.WriteLine($"kill {kills}, {(moment < 0 ? "torn" : "set back")} after \"{lastDeal}\": {string.Join(", ", differences)}");
        }
        owned.Clear();
        owned.Add(found);
        settled = 0;
    }
}
