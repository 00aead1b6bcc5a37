using Velmora.Driver;
using Velmora.Engine;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>
/// Tells what the factory of each tier earns while nobody plays, in minutes of the income that its windows promise: with the window open and
/// untouched, and minimised. The automatic player builds it, is called away at some moments of the tier, and then goes on as if he had not been.
/// </summary>
internal sealed class IdleReport(Career career, double hours, int moments) : IDisposable
{
    private readonly string kept = Directory.CreateTempSubdirectory("velmora-idle-").FullName;

    private GameDriver Game => career.Game;

    /// <summary>idle [--to TIER] [--hours N] [--moments N], and the options of a <see cref="Career"/>. The last tier is measured, too.</summary>
    public static void Write(string[] words)
    {
        using var career = new Career(new Arguments(words, [.. Career.Options, "--to", "--hours", "--moments"]));
        using var report = new IdleReport(career, career.Number("--hours", 2), career.Number("--moments", 3));
        int last = Math.Min(career.Number("--to", 5), Career.DesignedMinutes.Length);
        while (career.Player.Tier <= last) report.MeasureTier();
    }

    public void Dispose() => Directory.Delete(kept, recursive: true);

    private void MeasureTier()
    {
        int tier = career.Player.Tier, left = 0;
        List<double> open = [], minimised = [];
        int[] levels = [];
        career.PlayTier(everySecond: () =>
        {
            double due = Career.DesignedMinutes[tier - 1] * (left + 1) / (moments + 1);
            if (left == moments || career.Player.PlayedInTier < due * 60 || !IsQuiet()) return;
            left++;
            levels = [Level(Game.Get<ITransportationManagers>().GetBerryTruckManager), Level(Game.Get<ITransportationManagers>().GetWarehouseLoaderManager), Level(Game.Get<IStorageManagers>().GetWarehouseManager)];
            var now = Game.Host.DeviceTime;
            Keep();
            open.Add(Earn(Watch));
            GoBack(now);
            minimised.Add(Earn(Minimise));
            GoBack(now);
        });

        static int Level(IManager? manager) => manager?.Level ?? 0;
        Console.WriteLine($"Tier {tier}, after {hours:0.#} hours: open {Join(open)}; minimised {Join(minimised)}; levels of the helpers {string.Join('/', levels)}");
    }

    private static string Join(List<double> minutes) => $"{minutes.DefaultIfEmpty().Average():0.0} ({string.Join(", ", minutes.Select(static one => $"{one:0.0}"))})";

    /// <summary>Minutes of the promised income.</summary>
    private double Earn(Action pass)
    {
        double promised = Game.Get<IGetProductionIncome>().ProductionIncome, money = Game.Purse.Money;
        pass();
        return (Game.Purse.Money - money) / promised;
    }

    private void Watch()
    {
        double money = Game.Purse.Money;
        int lastPay = 0;
        for (int minute = 1; minute <= hours * 60; minute++)
        {
            Game.Skip(60);
            if (Game.Purse.Money > money) lastPay = minute;
            money = Game.Purse.Money;
        }
        if (lastPay < hours * 60 - 5) Console.WriteLine($"  In tier {career.Player.Tier} the open factory stood after {lastPay} minutes. {Describe()}");
    }

    private string Describe()
    {
        var warehouse = Game.Get<IWarehouse>();
        string order = warehouse.CurrentOrder is { } it ? $"{it.Type} {it.State}, {it.Missing()} of {it.ProductType} missing" : "none";
        var asleep = Game.All<IAwakeEntities>().Where(static fleet => fleet.NeedsAwaking()).Select(static fleet => fleet.GetType().Name);
        return $"Order: {order}. Free: {warehouse.TotalFreeSpace} of {warehouse.TotalCapacity}. Asleep: {string.Join(", ", asleep)}.";
    }

    private void Minimise()
    {
        Game.Leave(hours * 3600);
        Game.Pass(5);
        Game.CloseWindows();
    }

    /// <summary>A lesson may begin as soon as no window is open.</summary>
    private bool IsQuiet()
    {
        if (Game.Get<ITutorialBehaviour>().IsShowingTutorial) return false;
        Game.CloseWindows();
        Game.Pass(1);
        return Game.Window is null && !Game.Get<ITutorialBehaviour>().IsShowingTutorial;
    }

    private void Keep()
    {
        Game.Save();
        Directory.Delete(kept, recursive: true);
        LateGame.Copy(Game.Host.DataFolder, kept);
    }

    private void GoBack(DateTime then) => Game.Kill(meanwhile: () =>
    {
        Directory.Delete(Game.Host.DataFolder, recursive: true);
        LateGame.Copy(kept, Game.Host.DataFolder);
        Game.Host.DeviceTime = then;
    });
}
