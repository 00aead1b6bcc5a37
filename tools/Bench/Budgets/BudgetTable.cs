using System.Globalization;
using System.Runtime.CompilerServices;

namespace Velmora.Bench;

/// <summary>Measures all budgets and sets them beside the figures that were kept last.</summary>
internal static class BudgetTable
{
    private static readonly Budget[] All =
    [
        new("Start to the whole first view", "ms", 3000, PictureWork.Start),
        new("Frame at rest, 540 x 960", "ms", 33, PictureWork.FrameAtRest),
        new("Frame while the town is dragged", "ms", 33, PictureWork.FrameWhileDragged),
        new("Garbage of a steady frame", "KB", 1, PictureWork.Garbage),
        new("Opening a window", "ms", 8, WindowWork.Open),
        new("Frame with a window open", "ms", 33, WindowWork.Frame),
        new("Garbage of a frame with a window open", "KB", 1, WindowWork.Garbage),
        new("Reading and handing out all game data", "ms", 150, DataWork.Load),
        new("Start of all controllers in a new game", "ms", 1000, GameWork.Start),
        new("Saving one number among hundreds", "ms", 1, SaveWork.Number),
        new("Saving the largest records", "ms", 1, SaveWork.Record),
    ];

    private static string File => Path.Combine(Folder(), "figures.txt");

    /// <param name="keep">From now on these are the figures to compare with.</param>
    public static void Write(bool keep)
    {
        var last = ReadFigures();
        var now = new List<string>();
        Console.WriteLine($"{"",-44}{"now",10}{"last",10}{"limit",10}");
        foreach (var budget in All)
        {
            string figure = budget.Measure().ToString("0.##", CultureInfo.InvariantCulture);
            now.Add($"{budget.What}: {figure}");
            Console.WriteLine($"{budget.What,-44}{figure,10}{last.GetValueOrDefault(budget.What, "-"),10}{budget.Limit,10} {budget.Unit}");
        }
        if (keep) System.IO.File.WriteAllLines(File, now);
    }

    private static Dictionary<string, string> ReadFigures() =>
        System.IO.File.Exists(File) ? System.IO.File.ReadLines(File).Select(static line => line.Split(": ")).ToDictionary(static part => part[0], static part => part[1]) : [];

    /// <summary>The figures lie beside this file.</summary>
    private static string Folder([CallerFilePath] string source = "") => Path.GetDirectoryName(source)!;
}
