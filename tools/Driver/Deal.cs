using Velmora.Game;
using static Velmora.Driver.Running;

namespace Velmora.Driver;

/// <summary>One purchase or claim that can be made now, by the calls of its button.</summary>
public sealed class Deal(Action prepare, Action make)
{
    private const string Box = "PremiumLootbox", ParkBox = "PMLootboxPark", TimeSkip = "SkipTime1";
    private const int PlentyOfCrystals = 5000, PointsOfALevel = 1000;

    /// <summary>Every kind of deal, and those of it that are to be had.</summary>
    public static IReadOnlyDictionary<string, Func<IEnumerable<Deal>>> Kinds { get; } = new Dictionary<string, Func<IEnumerable<Deal>>>
    {
        ["machine level"] = MachineLevels,
        ["vehicle"] = Vehicles,
        ["vehicle level"] = VehicleLevels,
        ["worker"] = Workers,
        ["training"] = Trainings,
        ["manager level"] = ManagerLevels,
        ["tree level"] = TreeLevels,
        ["blueprint level"] = BlueprintLevels,
        ["fountain"] = static () => Holdings.Fountains().Where(static id => !Get<IParkDecoration>().IsDecorationPurchased(id)).Select(ForCredits),
        ["box for credits"] = static () => [ForCredits(ParkBox)],
        ["box for crystals"] = static () => [ForCrystals(static () => Get<IShop>().Family<LootboxFamily>().Buy(Box, 1))],
        ["held box"] = static () =>
        [
            new(static () => Get<IOffersCollector>().TryStackOffer(Box, 1), static () => Get<IShop>().Family<LootboxFamily>().OpenHeld(Box, 1)),
        ],
        ["time for crystals"] = static () => [ForCrystals(static () => Buy(TimeSkip))],
        ["free crystals"] = FreeCrystals,
        ["pig bank"] = static () => [new(static () => Get<IPigBank>().Add(PlentyOfCrystals, ""), static () => Buy(PigBankController.OfferId))],
        ["booster"] = Boosters,
        ["case of a delivery"] = Cases,
        ["rank of the pass"] = static () => [ForCrystals(((BattlePassController)Get<IBattlePass>()).TryPurchaseRang)],
        ["reward of the pass"] = PassRewards,
        ["reward of a task"] = TaskRewards,
    };

    /// <summary>Gives the player what it takes, as a reward would.</summary>
    public void Prepare()
    {
        prepare();
        AutoSaver.SaveSoon();
    }

    public void Make() => make();

    private static BrigadesCoordinationController Farm => (BrigadesCoordinationController)Get<IBrigadesController>();

    private static BlueprintShelf Shelf => ((WorkshopController)Get<IWorkshop>()).House!.Blueprints;

    private static TransportingPanelController Dealer => (TransportingPanelController)Get<IGetTransportByType>();

    private static IEnumerable<Deal> MachineLevels() =>
        from place in Holdings.Machines()
        let machine = place.Kind.Manufacturer(place.Line)!
        where !machine.IsMaxUpgradeLevel
        select ForCoins(machine.UpgradePrice, () => place.Kind.UpgradeManufacturer(place.Line));

    private static IEnumerable<Deal> Vehicles() =>
        from fleet in Holdings.Fleets()
        let price = Dealer.PriceOfNext(fleet)
        where price is not null
        select ForCoins(price.Value, () => Dealer.PurchaseTransport(fleet.Type));

    private static IEnumerable<Deal> VehicleLevels() =>
        from fleet in Holdings.Fleets()
        let price = TransportingPanelController.PriceOfLevel(fleet)
        where fleet.Count > 0 && price is not null
        select ForCoins(price.Value, () => Dealer.UpgradeLoader(fleet.Type));

    private static IEnumerable<Deal> Workers()
    {
        if (!Farm.PickersBrigades.IsComplete) yield return ForCoins(Farm.PickersBrigades.HirePrice, Farm.BuyPickers);
        if (!Farm.WateringManBrigades.IsComplete) yield return ForCoins(Farm.WateringManBrigades.HirePrice, Farm.BuyWateringMan);
    }

    private static IEnumerable<Deal> Trainings()
    {
        if (!Farm.PickersBrigades.IsMaxLevel) yield return ForCoins(Farm.PickersBrigades.UpgradePrice, Farm.UpgradePickers);
        if (!Farm.WateringManBrigades.IsMaxLevel) yield return ForCoins(Farm.WateringManBrigades.UpgradePrice, Farm.UpgradeWatering);
    }

    private static IEnumerable<Deal> ManagerLevels() =>
        from manager in ((ManagersController)Get<IManagerController>()).All
        where manager is { IsUnlocked: true, IsMaxLevel: false }
        select new Deal(() => Equip(manager), () => Get<IManagerController>().HandleUpgradeManager(manager.ID));

    private static IEnumerable<Deal> TreeLevels() =>
        from tree in ((TreeController)Get<ITrees>()).All
        where tree is { IsMaximumLevel: false, CardCost: > 0 }
        select new Deal(() => Equip(tree), () => ((TreeController)Get<ITrees>()).TryUpgrade(tree.ID));

    private static IEnumerable<Deal> BlueprintLevels() =>
        from blueprint in Holdings.Blueprints()
        where !blueprint.IsMaxLevel
        select new Deal(() => Equip(blueprint), () => Shelf.UpgradeBlueprint(blueprint.ID));

    private static IEnumerable<Deal> FreeCrystals()
    {
        if (Get<IShop>().Family<CrystalPackFamily>().IsFreePackReady)
            yield return new Deal(static () => { }, static () => Buy(CrystalPackFamily.FreePack));
    }

    private static IEnumerable<Deal> Boosters() =>
        from kind in (SideOfferType[])[SideOfferType.SpeedUp, SideOfferType.SuddenSale]
        where !Get<ISideOffers>().GetOfferTimer(kind).DoubleTimeUsed
        select ForCrystals(() => Get<ISideOffers>().HardBuyBooster(kind));

    private static IEnumerable<Deal> Cases() =>
        from id in Holdings.DeliveryCases()
        where Holdings.Delivery.IsAvailable(id)
        select ForCrystals(() => Holdings.Delivery.OnCaseClick(id));

    private static IEnumerable<Deal> PassRewards()
    {
        var pass = Get<IBattlePass>();
        var next = pass.Track.Levels.FirstOrDefault(level => pass.Track.StateOf(level, false) is PassRewardState.Open or PassRewardState.Locked);
        if (pass.IsOn && next is not null) yield return new Deal(Reach, () => pass.TakeReward(next.Level, isPremium: false));

        void Reach()
        {
            for (int i = 0; i < next.Level && pass.Season.Level < next.Level; i++) pass.AddPoints(PointsOfALevel);
        }
    }

    private static IEnumerable<Deal> TaskRewards() =>
        from task in Get<ITaskBehaviour>().GetAllTasks()
        where task is { TaskStatus: not Game.TaskStatus.RewardClaimed }
        select new Deal(() => Fulfil(task), () => Get<ITask>().HandleTaskRewardClaim(task));

    /// <summary>The player has little more than the price, which would not show in a huge balance.</summary>
    private static Deal ForCoins(double price, Action buy) => new(() => Purse.Now.Money = 3 * price, buy);

    private static Deal ForCrystals(Action buy) => new(static () => Purse.Now.Crystals = PlentyOfCrystals, buy);

    private static Deal ForCredits(string offerId) => new(
        () => Get<IParkSoftCurrency>().AddParkSoftCurrency(Get<IShop>().Data.Offers[offerId].Price),
        () => Buy(offerId));

    private static void Buy(string offerId) => Get<IShopController>().OnProductPurchase(offerId);

    private static void Equip(IManager manager)
    {
        Get<ICardInventory>().CollectCards(manager.ID, manager.UpgradeCardCost);
        Purse.Now.ManagerCoins += manager.UpgradeCoinCost;
    }

    private static void Equip(Tree tree)
    {
        Get<ITrees>().CollectCards(tree.ID, tree.CardCost);
        Purse.Now.Medals += tree.MedalCost;
    }

    private static void Equip(Blueprint blueprint)
    {
        Shelf.AddAllBlueprintFragments(blueprint.ID);
        Purse.Now.Medals += blueprint.NextLevel!.MedalCost;
        Purse.Now.ManagerCoins += blueprint.NextLevel.ManagerCoinsCost;
    }

    private static void Fulfil(TaskEntity task) =>
        Get<ITaskBehaviour>().ProcessActiveTaskChange(task.TaskType, task.Progression, task.Obj, task.EndValue);
}
