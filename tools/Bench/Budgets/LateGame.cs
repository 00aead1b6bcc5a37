using Velmora.Driver;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>The save of a player who has built everything. A feature that adds something to buy adds it to <see cref="Prepare"/>.</summary>
internal static class LateGame
{
    private const int Tier = 8, MachineLevel = 100, WorkersOfAKind = 15, BuiltWorkshop = 3;

    /// <summary>Seconds until goods are on every stretch of their way.</summary>
    private const double RunUp = 300;

    /// <summary>Plays the game up to there, leaves its save in a data folder, and tells what it holds.</summary>
    public static IEnumerable<Figure> Prepare(string data)
    {
        using var game = new GameDriver(new GameSetup { Tier = Tier, Money = 1e60, Host = new HostOptions { Seed = 1 } }
            .Saved("workshop.stage", BuiltWorkshop));
        yield return new Figure("The late game has workers", Hire(game.Get<IBrigadesController>()), "");
        yield return new Figure("The late game has machines", game.All<IPurchaseManufacturer>().Sum(Build), "");
        yield return new Figure("The late game has vehicles", game.All<ITransportsController>().Sum(Fill), "");
        yield return new Figure("The late game has pieces in its office", Furnish((PlayerOfficeController)game.Get<IPlayerOfficeInventory>()), "");
        yield return new Figure("The late game has trade posts in its park", BuildPark(game), "");
        RunUpAndStore(game, data);
    }

    /// <summary>Leaves the save of a late game with workers and vehicles left to buy.</summary>
    public static void PrepareUnfinished(string data)
    {
        using var game = new GameDriver(new GameSetup { Tier = Tier, Money = 1e60 }.Saved("workshop.stage", BuiltWorkshop));
        Hire(game.Get<IBrigadesController>(), WorkersOfAKind / 2);
        foreach (var kind in game.All<IPurchaseManufacturer>()) Build(kind);
        foreach (var fleet in game.All<ITransportsController>().Where(static fleet => fleet is { IsInCity: true, Count: 0 })) fleet.AddTransport(0);
        Furnish((PlayerOfficeController)game.Get<IPlayerOfficeInventory>());
        BuildPark(game);
        RunUpAndStore(game, data);
    }

    /// <summary>Leaves the save of a late game in the city of an event that runs today.</summary>
    public static void PrepareCity(string data, CityEventType city)
    {
        var today = DateTime.UtcNow;
        using var game = new GameDriver(new GameSetup { City = city, Money = 1e60, Host = new HostOptions { Seed = 1, DeviceTime = () => today } });
        BuildWorks(game);
        RunUpAndStore(game, data);
    }

    /// <summary>The factory or a city in which all that works is built and at work.</summary>
    public static GameDriver Running(CityEventType city, HostOptions host)
    {
        var game = new GameDriver(new GameSetup { Tier = Tier, City = city, Money = 1e60, Host = host }.Saved("workshop.stage", BuiltWorkshop));
        BuildWorks(game);
        BringUpToSpeed(game);
        game.CloseWindows();
        return game;
    }

    /// <summary>Ends a game and leaves its save in a data folder, as that of a player whom the loader knows.</summary>
    public static void Store(GameDriver game, string data)
    {
        Preferences.Set("FirstTimeBooted", 1);
        game.Host.Quit();
        KeptSave.Copy(game.Host.DataFolder, data);
    }

    /// <summary>Wakes the fleets, as a player would.</summary>
    public static void KeepBusy()
    {
        foreach (IAwakeEntities fleet in EntryPoint.Controllers.GetDependencies(typeof(IAwakeEntities))) fleet.AwakeEntities();
    }

    private static void BuildWorks(GameDriver game)
    {
        if (game.Get<ICityEvents>().InEventCity)
            for (int field = 1; field < CityPlan.Fields.Length; field++) game.Get<IBerryFields>().BuyField();
        Hire(game.Get<IBrigadesController>());
        foreach (var kind in game.All<IPurchaseManufacturer>()) Build(kind);
        foreach (var fleet in game.All<ITransportsController>()) Fill(fleet);
    }

    private static void RunUpAndStore(GameDriver game, string data)
    {
        BringUpToSpeed(game);
        Store(game, data);
    }

    private static void BringUpToSpeed(GameDriver game)
    {
        for (double played = 0; played < RunUp; played += 10)
        {
            KeepBusy();
            game.Skip(10);
        }
    }

    private static int Furnish(PlayerOfficeController office)
    {
        foreach (var slot in OfficeSlots.All) office.CollectPlayerOfficeModuleItem("bench", $"Courier{slot}", 1);
        foreach (var module in office.Collection.Modules.ToArray()) office.Collection.EquipItem(module);
        // A pet that has yet to introduce itself would do so while something is measured.
        while (office.Collection.NewPet is { } pet) office.Collection.NoteIntroduced(pet);
        return office.Collection.Modules.Count;
    }

    private static int BuildPark(GameDriver game)
    {
        var posts = game.Get<IParkCityTradePosts>();
        game.PermitTradePosts(BlueprintLooks.All.Keys);
        game.Get<IParkCityState>().GoToPark();
        game.Until(() => game.Get<IParkCityState>().IsParkActive);
        foreach (string id in BlueprintLooks.All.Keys)
        {
            posts.BuildTradePost(id);
            var manager = game.Get<IParkManagers>().GetTradePostManager(id)!;
            manager.CollectCards(100);
            while (!manager.IsAutomated) manager.Upgrade(force: true);
        }
        game.Restart();
        game.CloseWindows();
        return BlueprintLooks.All.Keys.Count(game.Get<IParkCityTradePosts>().IsParkTradePostBuilt);
    }

    private static int Hire(IBrigadesController brigades, int ofAKind = WorkersOfAKind)
    {
        for (int i = 0; i < ofAKind; i++)
        {
            brigades.BuyPickers();
            brigades.BuyWateringMan();
        }
        return brigades.PickersBrigades.Count + brigades.WateringManBrigades.Count;
    }

    private static int Build(IPurchaseManufacturer kind)
    {
        int count = MachinePlan.CountOf(kind.ManufacturingType);
        for (int id = 0; id < count; id++)
        {
            if (kind.Manufacturer(id) is null) kind.PurchaseManufacturer(id, isFromEquipmentWindow: true);
            kind.CheatUpgrade(id, MachineLevel);
        }
        return Enumerable.Range(0, count).Count(id => kind.Manufacturer(id) is not null);
    }

    private static int Fill(ITransportsController fleet)
    {
        for (int index = fleet.Count; fleet.IsInCity && index < fleet.MaxCount; index++) fleet.AddTransport(index);
        return fleet.Count;
    }
}
