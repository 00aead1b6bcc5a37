using System.Diagnostics;
using System.Reflection;
using Velmora.Driver;
using Velmora.Game;
using Velmora.Records;

namespace Velmora.Bench;

/// <summary>
/// Starts the late game from saves whose files are damaged but can still be read, plays a little, and quits. It must do so without an
/// error, and show its HUD.
/// </summary>
internal sealed class FuzzedGame
{
    private const int FilesAtOnce = 6, MostTries = 200, SecondsOfPlay = 20, Away = 900, LinesOfAFault = 12;

    /// <summary>Real seconds after which the game counts as hanging.</summary>
    private const int Patience = 120;

    /// <summary>What the game says when it has noticed the damage and goes on.</summary>
    private static readonly string[] Recoveries =
    [
        "SAVE CONTAINER CREATION EXCEPTION", "cannot be read and lies in", "takes its place", "was put where it parks",
        "Lootbox data determination went wrong",
    ];

    private readonly string _first;
    private readonly (string File, byte[] Good, Func<byte[], object> Read)[] _files;

    private FuzzedGame(string first)
    {
        _first = first;
        var read = typeof(RecordFormat).GetMethod(nameof(RecordFormat.ReadSaved))!;
        var all = Directory.GetFiles(first, "*" + SaveFileNames.Ending, SearchOption.AllDirectories)
            .ToDictionary(static path => Path.GetFileName(path));
        _files =
        [
            .. from type in SavedValueTypes.All
               let path = all.GetValueOrDefault(SaveFileNames.Of(StoredTypes.Format.NameOf(type)).Final)
               where path is not null
               select (Path.GetRelativePath(first, path), File.ReadAllBytes(path), ReaderOf(read, type)),
        ];
    }

    /// <summary>Each save is damaged by its number alone, so that one of them can be tried again.</summary>
    public static int Run(int saves, int from)
    {
        string first = Directory.CreateTempSubdirectory("velmora-fuzzed").FullName;
        LateGame.PrepareUnfinished(first);
        var trial = new FuzzedGame(first);
        int faults = Enumerable.Range(from, saves).Count(number => !trial.Survives(number));
        Directory.Delete(first, true);
        Console.WriteLine($"{saves} starts, each with {FilesAtOnce} of {trial._files.Length} files damaged but read: {faults} faults");
        return faults == 0 ? 0 : 1;
    }

    private static Func<byte[], object> ReaderOf(MethodInfo read, Type type) =>
        read.MakeGenericMethod(typeof(Dictionary<,>).MakeGenericType(typeof(string), type)).CreateDelegate<Func<byte[], object>>(StoredTypes.Format);

    private bool Survives(int number)
    {
        var chance = new Random(number);
        var damaged = _files.OrderBy(_ => chance.Next())
            .Select(file => (file.File, Content: Damage(file.Good, file.Read, chance))).Where(static file => file.Content.Length > 0)
            .Take(FilesAtOnce).ToArray();
        string names = string.Join(' ', damaged.Select(static file => Path.GetFileName(file.File)));
        using var watchdog = new Timer(_ => GiveUp($"{number} ({names}): the game hangs"), null, Patience * 1000, Timeout.Infinite);
        if (Fault(damaged) is not { } fault) return true;
        Console.WriteLine($"{number} ({names}): {fault}");
        return false;
    }

    /// <summary>Tries until the reader takes the damage, and reads something else than before; empty when it never does.</summary>
    private static byte[] Damage(byte[] good, Func<byte[], object> read, Random chance)
    {
        for (int i = 0; i < MostTries; i++)
            try
            {
                byte[] bad = FuzzedSaves.Damage(good, chance);
                if (!FuzzedSaves.Write(read(bad)).SequenceEqual(FuzzedSaves.Write(read(good)))) return bad;
            }
            catch (InvalidDataException)
            {
            }
        return [];
    }

    private string? Fault((string File, byte[] Content)[] damaged)
    {
        string data = Directory.CreateTempSubdirectory("velmora-fuzzed").FullName;
        KeptSave.Copy(_first, data);
        foreach (var (file, content) in damaged) File.WriteAllBytes(Path.Combine(data, file), content);
        try
        {
            var setup = new GameSetup { Host = new() { DataFolder = data }, ContinuesAfter = Away };
            using var game = new GameDriver(Recoveries.Aggregate(setup, static (setup, words) => setup.ExpectError(words)));
            game.CloseWindows();
            LateGame.KeepBusy();
            game.Skip(SecondsOfPlay);
            game.CloseWindows(); // a window may have opened by itself
            if (AreLessonsOver(game)) game.Find(nameof(ActivateShopWindowButton));
            game.Host.Quit();
            return null;
        }
        catch (Exception error)
        {
            return string.Join('\n', $"{error}".Split('\n').Take(LinesOfAFault));
        }
    }

    /// <summary>The damage may have undone a lesson, and parts of the HUD wait for theirs.</summary>
    private static bool AreLessonsOver(GameDriver game) =>
        Enum.GetValues<TutorialStep>().Where(static step => step != TutorialStep.None).All(game.Get<ITutorialBehaviour>().IsTutorialStepCompleted);

    private static void GiveUp(string reason)
    {
        Console.WriteLine(reason);
        Process.GetCurrentProcess().Kill();
    }
}
