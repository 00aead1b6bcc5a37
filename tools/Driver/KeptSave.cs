using System.Globalization;

namespace Velmora.Driver;

/// <summary>A game that was put aside in a folder of its own, to be played on from there.</summary>
public static class KeptSave
{
    private const string ClockFile = "clock.txt";

    public static void Keep(GameDriver game, string folder)
    {
        game.Save();
        Copy(game.Host.DataFolder, folder);
        File.WriteAllText(Path.Combine(folder, ClockFile), game.Host.DeviceTime.ToString("O"));
    }

    public static void Resume(GameDriver game, string folder)
    {
        var then = DateTime.Parse(File.ReadAllText(Path.Combine(folder, ClockFile)), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind);
        game.Kill((then - game.Host.DeviceTime).TotalSeconds, meanwhile: () => Copy(folder, game.Host.DataFolder));
    }

    /// <summary>All files below a folder, over those of the same name.</summary>
    public static void Copy(string from, string to)
    {
        foreach (string file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            string copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy, overwrite: true);
        }
    }
}
