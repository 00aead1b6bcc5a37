using Velmora.Engine;

namespace Velmora.Bench;

/// <summary>Kills a program at random moments while it saves, and looks whether anything is lost that it had saved.</summary>
internal static class KilledSaves
{
    /// <summary>Milliseconds that the program may go on after its first save.</summary>
    private const int Longest = 300;

    public static int Run(int times, int seed)
    {
        string folder = Directory.CreateTempSubdirectory("velmora-killed").FullName;
        var chance = new Random(seed);
        int faults = 0, saved = 0;
        for (int i = 0; i < times; i++)
        {
            int[] told = SaveUntilKilled(folder, chance.Next(Longest));
            var after = new SavingProgram(folder);
            int[] found = after.Saved;
            bool lost = told.Zip(found).Any(static pair => pair.Second < pair.First);
            bool damaged = Directory.GetFiles(folder, "*.damaged", SearchOption.AllDirectories).Length > 0;
            if (lost || damaged || !after.IsRestoredWhole())
            {
                faults++;
                Console.WriteLine($"{i}: told {string.Join(' ', told)}, found {string.Join(' ', found)}{(damaged ? ", a damaged file" : "")}");
            }
            saved = found[0];
        }
        Host.ResetStatics();
        Directory.Delete(folder, true);
        Console.WriteLine($"killed {times} times during {saved} saves of four files, {faults} faults");
        return faults == 0 ? 0 : 1;
    }

    /// <summary>The last number that each save call returned for.</summary>
    private static int[] SaveUntilKilled(string folder, int milliseconds)
    {
        int[] told = new int[4];
        using var program = OwnProcess.Start("save-until-killed", folder);
        Hear(program.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The program ended before it had saved anything."));
        Thread.Sleep(milliseconds);
        program.Kill();
        while (program.StandardOutput.ReadLine() is { } line) Hear(line);
        program.WaitForExit();
        return told;

        void Hear(string line)
        {
            if (line.Split(' ') is [var place, var number] && int.TryParse(number, out int last)) told[int.Parse(place)] = last;
        }
    }
}
