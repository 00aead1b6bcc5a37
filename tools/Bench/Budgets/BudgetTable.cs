using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Velmora.Bench;

/// <summary>
/// Measures all budgets and sets them beside the figures that were kept last. Each trial has a process of its own, so that it finds no code
/// compiled and no memory filled by another.
/// </summary>
internal static class BudgetTable
{
    /// <summary>Prepares the saves that all others play with.</summary>
    public const string Preparation = "save";

    /// <summary>Takes an hour and a screen, so it runs only when it is named.</summary>
    private const string LongTrial = "hour";

    /// <summary>In their order; each is given the data folder of the late game. The first start fills its caches.</summary>
    private static readonly OrderedDictionary<string, Func<string, IEnumerable<Figure>>> Trials = new()
    {
        [Preparation] = static data =>
        {
            NewGame.Prepare(data);
            return LateGame.Prepare(data);
        },
        ["start.first"] = static data => StartWork.Measure("Start of the late game", data, isFirst: true),
        ["start.again"] = static data => StartWork.Measure("Start of the late game", data, isFirst: false),
        ["new.first"] = NewGame.FillCaches,
        ["new.again"] = static data => StartWork.Measure("Start of a new game", NewGame.In(data), isFirst: false),
        ["new.small"] = static data => PictureWork.Small(NewGame.In(data), Views.OfNewGame),
        ["new.large"] = static data => PictureWork.Large(NewGame.In(data), Views.OfNewGame),
        ["rules"] = RulesWork.Measure,
        ["pictures.small"] = static data => PictureWork.Small(data, Views.All),
        ["pictures.large"] = static data => PictureWork.Large(data, Views.All),
        ["windows"] = WindowWork.Measure,
        ["jumps"] = JumpWork.Measure,
        ["park"] = ParkWork.Measure,
        ["city.space"] = static data => CityWork.Measure(data, Game.CityEventType.Space),
        ["city.sky"] = static data => CityWork.Measure(data, Game.CityEventType.Sky),
        ["city.asia"] = static data => CityWork.Measure(data, Game.CityEventType.Asia),
        ["city.water"] = static data => CityWork.Measure(data, Game.CityEventType.Water),
        ["trips"] = CityWork.Memory,
        ["processor.busy"] = MachineWork.Processor,
        ["processor.rest"] = MachineWork.ProcessorAtRest,
        ["memory"] = MachineWork.Memory,
        [LongTrial] = RealHour.Measure,
        ["files"] = static _ =>
        [
            new("Reading and handing out all game data", DataWork.Load(), "ms", 150),
            new("Saving one number among hundreds", SaveWork.Number(), "ms", 1),
            new("Saving the largest records", SaveWork.Record(), "ms", 1),
        ],
    };

    /// <summary>A folder in which saves and caches stay from run to run, for measuring one thing again and again.</summary>
    private static readonly string? LastingFolder = Environment.GetEnvironmentVariable("VELMORA_BENCH_DATA");

    private static string KeptFile => Path.Combine(Folder(), "figures.txt");

    /// <summary>Answers the exit code: 1 when a trial has failed.</summary>
    /// <param name="only">Only the trials whose names begin like one of these; all when there is none.</param>
    /// <param name="keep">From now on these are the figures to compare with.</param>
    public static int Write(string[] only, bool keep)
    {
        if (only.FirstOrDefault(name => !Trials.Keys.Any(trial => trial.StartsWith(name, StringComparison.Ordinal))) is { } unknown)
        {
            Console.Error.WriteLine($"There is no trial {unknown}, only {string.Join(", ", Trials.Keys)}.");
            return 1;
        }
        var last = File.ReadLines(KeptFile).Select(static line => line.Split(": ")).ToDictionary(static part => part[0], static part => part[1]);
        var now = new List<Figure>();
        var data = LastingFolder is null ? Directory.CreateTempSubdirectory("velmora-bench-") : Directory.CreateDirectory(LastingFolder);
        bool needsSaves = !data.EnumerateFileSystemInfos().Any();
        bool hasFailed = false;
        Console.WriteLine($"{"",-66}{"now",9}{"last",9}{"limit",7}");
        bool IsWanted(string trial) => trial == Preparation ? needsSaves : only.Length == 0 ? trial != LongTrial : only.Any(trial.StartsWith);
        foreach (string trial in Trials.Keys.Where(IsWanted))
        {
            var figures = RunApart(trial, data.FullName);
            hasFailed |= figures is null;
            if (figures is null)
            {
                Console.WriteLine($"The trial {trial} has failed.");
                continue;
            }
            foreach (var figure in figures)
            {
                string verdict = figure.Value > figure.Limit ? "  OVER" : "";
                Console.WriteLine(
                    $"{figure.What,-66}{figure.ValueText,9}{last.GetValueOrDefault(figure.What, "-"),9}{figure.Limit,7} {figure.Unit}{verdict}");
                now.Add(figure);
            }
        }
        if (LastingFolder is null) data.Delete(recursive: true);
        if (keep && !hasFailed) File.WriteAllLines(KeptFile, now.Select(static figure => $"{figure.What}: {figure.ValueText}"));
        int exceeded = now.Count(static figure => figure.Value > figure.Limit);
        Console.WriteLine($"{exceeded} of {now.Count(static figure => figure.Limit is not null)} budgets are exceeded.");
        return hasFailed ? 1 : 0;
    }

    /// <summary>What the process of one trial does.</summary>
    public static void RunTrial(string trial, string data)
    {
        var figures = trial == WindowWork.OneGame ? WindowWork.OpenAll(data) : Trials[trial](data);
        Console.WriteLine(JsonSerializer.Serialize(figures.ToArray()));
    }

    /// <summary>Null when the trial has failed.</summary>
    public static Figure[]? RunApart(string trial, string data)
    {
        using var process = OwnProcess.Start("trial", trial, data);
        string answer = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return process.ExitCode == 0 ? JsonSerializer.Deserialize<Figure[]>(answer) : null;
    }

    /// <summary>The figures lie beside this file.</summary>
    private static string Folder([CallerFilePath] string source = "") => Path.GetDirectoryName(source)!;
}
