using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>A point in a player's life from which the game is clicked at random.</summary>
public sealed class ClickStage
{
    private const int BuiltWorkshop = 3;

    private ClickStage(string name, Func<HostOptions, GameSetup> setup) => (Name, Setup) = (name, setup);

    public static IReadOnlyList<ClickStage> All { get; } =
    [
        new("new", static host => new GameSetup { Host = host, Lessons = true, Offers = true }),
        new("opening", static host => new GameSetup { Host = host, Money = 1e8, Lessons = true, Offers = true }),
        new("next-tier", NextTier) { Prepare = AwaitNextTier },
        new("first-hours", static host => Learner(host, tier: 2, money: 1e7)),
        new("workshop", static host => Learner(host, tier: 3, money: 1e11).Saved("workshop.stage", 2)) { Entrance = nameof(ActivateWorkshopButton) },
        new("workshop-opening", static host => Learner(host, tier: 3, money: 1e11).Saved("workshop.stage", 2)) { Prepare = AwaitWorkshop },
        new("leftovers", static host => Learner(host, tier: 4, money: 1e5)) { Prepare = BuyAllSlicers },
        new("later-lessons", static host => Learner(host, tier: 6, money: 1e12)
            .Saved("workshop.stage", BuiltWorkshop).Saved("miniGameTickets", 10)) { Prepare = OpenPark },
        new("middle", static host => Learner(host, tier: 5, money: 1e13, schedule: true)) { Prepare = Build },
        new("late", static host => Rich(host, tier: 14))
        {
            Prepare = static game =>
            {
                Build(game);
                OpenPark(game);
                FillOffice(game);
                game.Get<IBattlePassPurchase>().AddPoints(game.Get<IBattlePass>().Season.Data.LevelsPoints);
            },
        },
        new("park", static host => Rich(host, tier: 8)) { Prepare = OpenPark, Entrance = nameof(GoToParkButton) },
        new("office", static host => Rich(host, tier: 8)) { Prepare = FillOffice, Entrance = nameof(ActivatePlayerOfficeInventory) },
        new("club", static host => Rich(host, tier: 5)
            .Sheet<BasicGameData>(static basic => basic.VipClubVersionData.VipClubVersion = (int)VipClubType.Tickets)) { Prepare = JoinClub },
        new("chests", static host => Rich(host, tier: 6).Saved("miniGameTickets", 40)) { Entrance = nameof(ActivateMiniGameButton) },
        new("announced", static host => new GameSetup { Host = host, Event = CityOf(host), EventState = CityEventState.Available, Offers = true })
        {
            Entrance = nameof(ActivateCityEventButton),
        },
        new("city-lessons", static host => new GameSetup { Host = host, City = CityOf(host), Lessons = true, Offers = true }),
        new("city-orders", static host => new GameSetup { Host = host, City = CityOf(host), Lessons = true, Offers = true })
        {
            Prepare = static game => new AutoPlayer(game).PlayUntil(() => HasPanels(game), withinMinutes: 30),
        },
        new("city", static host => new GameSetup { Host = host, City = CityOf(host), Money = 1e15, Crystals = 5000, Offers = true }),
        new("dice", static host => new GameSetup { Host = host, City = CityOf(host), Offers = true })
        {
            Entrance = nameof(ActivateDiceGameButton),
        },
        new("ending", static host => new GameSetup { Host = host, City = CityOf(host), Money = 1e9, Offers = true }) { Prepare = AwaitLastMinutes },
        new("ended",
            static host => new GameSetup { Host = host, Event = CityOf(host), EventState = CityEventState.Completed, Goals = 12, Offers = true }),
    ];

    public string Name { get; }

    internal Func<HostOptions, GameSetup> Setup { get; }

    /// <summary>What the player has done beyond the setup.</summary>
    internal Action<GameDriver>? Prepare { get; private init; }

    /// <summary>The button of the HUD behind which most stretches begin.</summary>
    internal string? Entrance { get; private init; }

    public static ClickStage Named(string name) => All.FirstOrDefault(stage => stage.Name == name)
        ?? throw new ArgumentException($"The stages are {string.Join(", ", All.Select(static stage => stage.Name))}.");

    private static CityEventType CityOf(HostOptions host)
    {
        CityEventType[] cities = [CityEventType.Space, CityEventType.Sky, CityEventType.Asia, CityEventType.Water];
        return cities[new Random(host.Seed!.Value).Next(cities.Length)];
    }

    private static GameSetup Learner(HostOptions host, int tier, double money, bool schedule = false) =>
        new GameSetup { Host = host, Tier = tier, Money = money, Lessons = true, Offers = true, Schedule = schedule };

    /// <summary>In the first tier only its last lesson is left, and the second is within reach.</summary>
    private static GameSetup NextTier(HostOptions host)
    {
        var setup = new GameSetup { Host = host, Money = 1e10, Medals = 20, Lessons = true, Offers = true };
        for (var step = TutorialStep.HirePickers; step < TutorialStep.Prestige; step++) setup.Saved($"tutorialFinished.{step}", true);
        return setup;
    }

    private static GameSetup Rich(HostOptions host, int tier) =>
        new GameSetup
        {
            Host = host, Tier = tier, Money = Math.Pow(100, tier), Crystals = 20_000, ManagerCoins = 100_000, Offers = true, Schedule = true,
        }.Saved("workshop.stage", BuiltWorkshop);

    private static void Build(GameDriver game) => new AutoPlayer(game).Play(minutes: 1);

    private static bool HasPanels(GameDriver game) => game.Get<IWarehouse>().GetStoredProductTypeCount(ProductType.ProductType1) > 0;

    private static void AwaitWorkshop(GameDriver game)
    {
        game.Get<IWorkshop>().CollectMaterials(ProductType.ProductType1, 500);
        ((WorkshopController)game.Get<IWorkshop>()).Site!.StartBuild();
        game.Restart(away: game.Get<IWorkshop>().TimeUntilComplete.Seconds + 1);
    }

    /// <summary>With the last one the panels in stock are left over.</summary>
    private static void BuyAllSlicers(GameDriver game)
    {
        Build(game);
        game.SkipUntil(() => HasPanels(game));
        game.Purse.Money = 1e15;
        foreach (var kind in (ManufacturingType[])[ManufacturingType.Oven, ManufacturingType.Slicing])
        {
            var seller = game.Get<IGetManufacturer>().GetManufactureController(kind);
            for (int line = 0; line < MachinePlan.Lines; line++) seller.PurchaseManufacturer(line, isFromEquipmentWindow: true);
        }
    }

    private static void AwaitLastMinutes(GameDriver game)
    {
        const int SecondsLeft = 240;
        var running = game.Get<ICityEvents>().GetRunningEvent!;
        game.Restart(away: GameTime.Now.SecondsUntil(running.GetEndTime!.Value) - SecondsLeft);
        game.CloseWindows();
        game.Enter(running.Type);
    }

    /// <summary>The second oven has brought the rating question, and the lesson about the next tier is soon to begin.</summary>
    private static void AwaitNextTier(GameDriver game)
    {
        const double MostOfTheTimeToSpend = 160, UntilTheQuestion = 6;
        game.Restart(away: 3600);
        game.CloseWindows();
        game.Skip(MostOfTheTimeToSpend);
        var ovens = game.Get<IGetManufacturer>().GetManufactureController(ManufacturingType.Oven);
        for (int line = 0; line < 2; line++) ovens.PurchaseManufacturer(line, isFromEquipmentWindow: false);
        game.Skip(UntilTheQuestion);
    }

    /// <summary>A single coupon is left.</summary>
    private static void JoinClub(GameDriver game)
    {
        game.Get<IVipClub>().SetPurchased(true, restore: false);
        var coupons = game.Get<IAdSkipTickets>();
        coupons.RemoveTickets(coupons.TicketCount - 1);
    }

    private static void OpenPark(GameDriver game) => game.PermitTradePosts(BlueprintLooks.All.Keys);

    private static void FillOffice(GameDriver game)
    {
        const int EnoughToMerge = 4;
        var office = (PlayerOfficeController)game.Get<IPlayerOfficeInventory>();
        foreach (var slot in OfficeSlots.All)
            for (int piece = 0; piece < EnoughToMerge; piece++) office.CollectPlayerOfficeModuleItem("cheat", $"Courier{slot}", 1);
        office.CollectPlayerOfficeModuleItem("cheat", "EngineerCarRecipe", 1);
        game.Get<ITrees>().CollectCards("Rare_Tree_1", 20);
    }
}
