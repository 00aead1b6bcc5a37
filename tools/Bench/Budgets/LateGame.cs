using Velmora.Driver;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>The save of a player who has built everything. What the automatic player learns to buy comes into it by itself.</summary>
internal static class LateGame
{
    private const int Tier = 7, Minutes = 6, MostOfAKind = 3;
    private const double Money = 2e15;

    /// <summary>Plays the game up to there, leaves its save in a data folder, and tells what it holds.</summary>
    public static IEnumerable<Figure> Prepare(string data)
    {
        using var game = new GameDriver(new GameSetup { Tier = Tier, Money = Money, Host = new HostOptions { Seed = 1 } });
        new AutoPlayer(game).Play(Minutes);
        var brigades = game.Get<IBrigadesController>();
        yield return new Figure("The late game has workers", brigades.PickersBrigades.Count + brigades.WateringManBrigades.Count, "");
        yield return new Figure("The late game has machines", game.All<IPurchaseManufacturer>().Sum(CountBuilt), "");
        yield return new Figure("The late game has vehicles", game.All<ITransportsController>().Sum(static fleet => fleet.Count), "");
        Preferences.Set("FirstTimeBooted", 1);
        game.Host.Quit();
        Copy(game.Host.DataFolder, data);
    }

    /// <summary>Wakes the fleets, as a player would.</summary>
    public static void KeepBusy()
    {
        foreach (IAwakeEntities fleet in EntryPoint.Controllers.GetDependencies(typeof(IAwakeEntities))) fleet.AwakeEntities();
    }

    public static void Copy(string from, string to)
    {
        foreach (string file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            string copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy, overwrite: true);
        }
    }

    private static int CountBuilt(IPurchaseManufacturer kind) =>
        Enumerable.Range(0, kind.ManufacturingType == ManufacturingType.Recycling ? CrossStats.Tanks : MostOfAKind).Count(id => kind.Manufacturer(id) is not null);
}
