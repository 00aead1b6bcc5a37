using System.Diagnostics;
using Velmora.Driver;

namespace Velmora.Bench;

/// <summary>
/// Kills the late game at random moments while it earns and buys. After each start the player must own exactly what was owned at some moment
/// between two deals, and no longer ago than the end of the last frame whose save was written. What was owned is known from the lines of the
/// killed process.
/// </summary>
internal sealed class KilledGame(int seed)
{
    /// <summary>After so many kills the save is the first again, so that there is always something left to buy.</summary>
    public const int LivesOfASave = 10;

    private const int MostDeals = 25, LongestDelayMilliseconds = 12;

    private readonly Random _chance = new(seed);
    private readonly SortedDictionary<string, int> _deals = [];

    /// <summary>All that the player has owned in the last life, and which of it when the last frame ended.</summary>
    private readonly List<string> _owned = [];
    private int _settled;

    private string _lastDeal = "";
    private int _kills, _midSave, _torn, _lost, _failed;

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
        Console.WriteLine(string.Join(", ", trial._deals.Select(static pair => $"{pair.Value} {pair.Key}")));
        Console.WriteLine(trial.Summary);
        return trial._torn + trial._lost + trial._failed == 0 ? 0 : 1;
    }

    private string Summary =>
        $"killed {_kills} times during {_deals.Values.Sum()} deals, {_midSave} times with a step half saved: "
            + $"{_torn} torn, {_lost} set back, {_failed} failed";

    private void BeginWith(string first, string data)
    {
        if (Directory.Exists(data)) Directory.Delete(data, true);
        KeptSave.Copy(first, data);
        _owned.Clear();
    }

    /// <summary>The kill comes a random time after a random deal has begun.</summary>
    private void Live(string data, int life)
    {
        using var game = Start(data, life);
        int last = _deals.Values.Sum() + _chance.Next(1, MostDeals);
        Listen(game, () => _deals.Values.Sum() >= last);
        var delay = TimeSpan.FromMilliseconds(LongestDelayMilliseconds * _chance.NextDouble() * _chance.NextDouble());
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < delay;) Thread.SpinWait(10);
        if (_chance.Next(2) == 0) AwaitHalfAStep(data);
        End(game);
        while (game.StandardOutput.ReadLine() is { } line) Hear(line);
        _kills++;
        if (Directory.EnumerateFiles(data, "*.undo", SearchOption.AllDirectories).Any()) _midSave++;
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
        if (line is null) _failed++;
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
        if (!isEnough()) _failed++;
    }

    private void Hear(string line)
    {
        if (line == DealingGame.FrameEnded) _settled = _owned.Count - 1;
        else if (After(DealingGame.Owns) is { } now) _owned.Add(now);
        else if (After(DealingGame.Deals) is { } kind) _deals[_lastDeal = kind] = _deals.GetValueOrDefault(kind) + 1;
        else if (After(DealingGame.Found) is { } found) Judge(found);

        string? After(string word) => line.StartsWith(word, StringComparison.Ordinal) ? line[word.Length..] : null;
    }

    private void Judge(string found)
    {
        int moment = _owned.LastIndexOf(found);
        if (_owned.Count > 0 && moment < _settled)
        {
            if (moment < 0) _torn++;
            else _lost++;
            var (expected, actual) = (Holdings.Parse(_owned[_settled]), Holdings.Parse(found));
            var differences = expected.Differences(actual).Select(name => $"{name} {actual[name]} for {expected[name]}");
            Console.WriteLine($"kill {_kills}, {(moment < 0 ? "torn" : "set back")} after \"{_lastDeal}\": {string.Join(", ", differences)}");
        }
        _owned.Clear();
        _owned.Add(found);
        _settled = 0;
    }
}
