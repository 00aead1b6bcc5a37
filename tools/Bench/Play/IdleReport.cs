using Velmora.Driver;
using Velmora.Engine;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>
/// Tells what the factory of each tier earns without its player, in minutes of the income that its windows promise: with the window open and
/// untouched, also after the next touch, and minimised. The automatic player builds it, is called away at some moments of the tier, and then
/// goes on as if nothing had happened.
/// </summary>
internal sealed class IdleReport(Career career, double hours, int moments) : IDisposable
{
    private readonly string _kept = Directory.CreateTempSubdirectory("velmora-idle-").FullName;

    private GameDriver Game => career.Game;

    /// <summary>idle [--to TIER] [--hours N] [--moments N], and the options of a <see cref="Career"/>. The last tier is measured, too.
    /// It also prints what "play" does.</summary>
    public static void Write(string[] words)
    {
        using var career = new Career(new Arguments(words, [.. Career.Options, "--to", "--hours", "--moments"]));
        using var report = new IdleReport(career, career.Number("--hours", 2), career.Number("--moments", 3));
        _ = new PlayReport(career, tellsAll: false);
        int last = Math.Min(career.Number("--to", 5), Career.DesignedMinutes.Length);
        while (career.Player.Tier <= last) report.MeasureTier();
    }

    public void Dispose() => Directory.Delete(_kept, recursive: true);

    private void MeasureTier()
    {
        int tier = career.Player.Tier;
        List<double> open = [], touched = [], minimised = [];
        string helpers = "";
        career.PlayTier(everySecond: () =>
        {
            double due = Career.DesignedMinutes[tier - 1] * (open.Count + 1) / (moments + 1);
            if (open.Count == moments || career.Player.PlayedInTier < due * 60 || !IsQuiet()) return;
            helpers = HelpersNow();
            var now = Game.Host.DeviceTime;
            Keep();
            double promised = Game.Get<IGetProductionIncome>().ProductionIncome, money = Game.Purse.Money;
            Watch();
            open.Add((Game.Purse.Money - money) / promised);
            TakeGreeting();
            touched.Add((Game.Purse.Money - money) / promised);
            GoBack(now);
            Game.Leave(hours * 3600);
            TakeGreeting();
            minimised.Add((Game.Purse.Money - money) / promised);
            GoBack(now);
        });
        Console.WriteLine(
            $"Tier {tier}, {hours:0.#} hours: open {Join(open)}, {Join(touched)} after the next touch; minimised {Join(minimised)}; {helpers}");
    }

    private static string Join(List<double> minutes) =>
        $"{minutes.DefaultIfEmpty().Average():0.0} ({string.Join(", ", minutes.Select(static one => $"{one:0.0}"))})";

    private string HelpersNow()
    {
        var fleets = Game.Get<ITransportationManagers>();
        IManager?[] helpers = [fleets.GetBerryTruckManager, fleets.GetWarehouseLoaderManager, Game.Get<IStorageManagers>().GetWarehouseManager];
        return $"trucks, order loader and sales have managers of level {string.Join('/', helpers.Select(static manager => manager?.Level ?? 0))}";
    }

    /// <summary>Tells when the factory stood long before the end, and why.</summary>
    private void Watch()
    {
        double money = Game.Purse.Money;
        var (start, lastPay) = (Game.Host.DeviceTime, Game.Host.DeviceTime);
        Game.FramePassed += Look;
        Game.LeaveOpen(hours * 3600);
        Game.FramePassed -= Look;
        if (Game.Host.DeviceTime - lastPay > TimeSpan.FromMinutes(5))
            Console.WriteLine(
                $"  In tier {career.Player.Tier} the open factory stood after {(lastPay - start).TotalMinutes:0} minutes. {Describe()}");

        void Look()
        {
            if (Game.Purse.Money > money) lastPay = Game.Host.DeviceTime;
            money = Game.Purse.Money;
        }
    }

    /// <summary>What an absence is worth is paid when its window closes.</summary>
    private void TakeGreeting()
    {
        Game.Pass(5);
        Game.CloseWindows();
    }

    private string Describe()
    {
        var warehouse = Game.Get<IWarehouse>();
        string order = warehouse.CurrentOrder is { } it ? $"{it.Type} {it.State}, {it.Missing()} of {it.ProductType} missing" : "none";
        var asleep = Game.All<IAwakeEntities>().Where(static fleet => fleet.NeedsAwaking()).Select(static fleet => fleet.GetType().Name);
        return $"Order: {order}. Free: {warehouse.TotalFreeSpace} of {warehouse.TotalCapacity}. Asleep: {string.Join(", ", asleep)}.";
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
        Directory.Delete(_kept, recursive: true);
        KeptSave.Copy(Game.Host.DataFolder, _kept);
    }

    private void GoBack(DateTime then) => Game.Kill(meanwhile: () =>
    {
        Directory.Delete(Game.Host.DataFolder, recursive: true);
        KeptSave.Copy(_kept, Game.Host.DataFolder);
        Game.Host.DeviceTime = then;
    });
}
