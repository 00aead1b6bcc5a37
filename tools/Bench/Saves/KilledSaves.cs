/*
 * Runs rounds against one temporary folder: start a saving process, kill it after a random delay,
 * then open the folder in this process and compare what it holds with the last number that the
 * killed one printed. SaveUntilKilled gives that number and Run does the comparing. The folder is
 * kept between rounds, so a round starts from what the kill before it left. The exit code is 0
 * without faults, otherwise 1.
 */
using Velmora.Engine;

namespace Velmora.Bench;

/// <summary>Kills a program at random moments while it saves, and looks whether a step is torn or lost that had arrived.</summary>
internal static class KilledSaves
{
    /// <summary>Milliseconds that the program may go on after its first save.</summary>
    private const int Longest = 300;

    public static int Run(int times, int seed)
    {
        string folder = Directory.CreateTempSubdirectory("velmora-killed").FullName;
        var chance = new Random(seed);
        int faults = 0, saved = 0, midSave = 0;
        for (int i = 0; i < times; i++)
        {
            int told = SaveUntilKilled(folder, chance.Next(Longest));
            // Counted before SavingProgram opens the folder, so it shows what the kill left and
            // not what opening makes of it.
            if (Directory.EnumerateFiles(folder, "*.undo", SearchOption.AllDirectories).Any()) midSave++;
            using var after = new SavingProgram(folder);
            int[] found = after.Saved;
            bool damaged = Directory.GetFiles(folder, "*.damaged", SearchOption.AllDirectories).Length > 0;
            // More than was told is no fault, as a step may arrive before its line is printed.
            // With 6 told, 7 7 7 7 passes, 7 7 6 6 is torn and 5 5 5 5 is lost.
            if (found.Distinct().Count() > 1 || found[0] < told || damaged || !after.IsRestoredWhole())
            {
                faults++;
                Console.WriteLine($"{i}: told {told}, found {string.Join(' ', found)}{(damaged ? ", a damaged file" : "")}");
            }
            saved = found[0];
        }
        Host.ResetStatics();
        Directory.Delete(folder, true);
        Console.WriteLine($"killed {times} times during {saved} saves of four files, {midSave} times with a step half saved: {faults} faults");
        return faults == 0 ? 0 : 1;
    }

    /// <summary>The last number that had arrived.</summary>
    private static int SaveUntilKilled(string folder, int milliseconds)
    {
        using var program = OwnProcess.Start("save-until-killed", folder);
        // Blocks until the first save is told, so the delay does not include the start of the
        // process.
        int told = int.Parse(program.StandardOutput.ReadLine()
            ?? throw new InvalidOperationException("The program ended before it had saved anything."));
        Thread.Sleep(milliseconds);
        program.Kill();
        // Lines printed before the kill still wait in the pipe. The last may be cut short, and a
        // 12 read as 1 does no harm because the larger number is kept.
        while (program.StandardOutput.ReadLine() is { } line)
            if (int.TryParse(line, out int number)) told = Math.Max(told, number);
        program.WaitForExit();
        return told;
    }
}
