using System.Collections.Frozen;

namespace Velmora.Game;

/// <summary>What a manager does, as a row of the manager's window.</summary>
/// <param name="Next">Empty at the last level.</param>
internal readonly record struct ManagerEffect(string Icon, Phrase Name, Phrase Now, Phrase Next);

/// <summary>What a manager is in charge of: a line, a picture for either side of the card, and the effects.</summary>
internal sealed record ManagerDuty(Phrase Heading, string Left, string Right, params ManagerEffect[] Effects);

/// <summary>Puts managers of every kind into words and pictures.</summary>
internal static class ManagerWords
{
    private const string Coins = "currency/income", Speed = "booster/speed", Hourglass = "reward/timeskip", Medal = "currency/medal";
    private const string Box = "produce/box", Panel = "produce/panel";
    private const string Van = "transport/van", Warehouse = "warehouse/hall", Workshop = "workshop/hall";

    private static readonly FrozenDictionary<string, (string Machine, string Product)> Machines = new Dictionary<string, (string, string)>
    {
        ["syrup"] = ("production/tank", "produce/capsule"),
        ["furnace"] = ("production/oven", Panel),
        ["slicing"] = ("production/slicer", "produce/slice"),
        ["tempering"] = ("production/temperer", "produce/tempered"),
    }.ToFrozenDictionary();

    /// <summary>The pictures of a legend's first and second effect.</summary>
    private static readonly FrozenDictionary<VipManagerType, (string First, string Second)> Legends = new Dictionary<VipManagerType, (string, string)>
    {
        [VipManagerType.Hard] = ("currency/hard", Hourglass),
        [VipManagerType.PrestigeMedals] = (Medal, Workshop),
        [VipManagerType.Offline] = ("menu/idletransport", Coins),
        [VipManagerType.MaterialOrder] = ("material/bricks", Van),
        [VipManagerType.IncomeOrder] = (Van, Coins),
        [VipManagerType.IncomePositions] = ("production/oven", Coins),
        [VipManagerType.Fields] = (Box, "field/Base_Tree.ripe"),
        [VipManagerType.CardWorkshop] = ("rarity/rare.card", Hourglass),
        [VipManagerType.CardSales] = ("rarity/epic.card", Hourglass),
        [VipManagerType.CardTrees] = ("reward/tree", Hourglass),
        [VipManagerType.Module] = ("reward/module", Hourglass),
        [VipManagerType.OrderStorage] = (Van, Warehouse),
        [VipManagerType.IncomeAndMedals] = ("menu/prestige", Medal),
        [VipManagerType.IncomeAndSpeed] = ("production/oven", Speed),
        [VipManagerType.MedalOrderStorage] = (Medal, Van),
        [VipManagerType.MedalExp] = (Medal, "sign/experience"),
        [VipManagerType.IncomePark] = ("currency/park", "menu/park"),
        [VipManagerType.SyrupMedal] = ("production/tank", Medal),
        [VipManagerType.FurnaceMedal] = ("production/oven", Medal),
        [VipManagerType.SlicingMedal] = ("production/slicer", Medal),
        [VipManagerType.TemperingMedal] = ("production/temperer", Medal),
    }.ToFrozenDictionary();

    public static ManagerDuty DutyOf(IManager manager) => manager switch
    {
        IManufacturerManager machine => AtMachine(machine),
        TransportationManager fleet => AtFleet(fleet),
        IWarehouseStorageManager warehouse => AtWarehouse(warehouse),
        IWorkshopStorageManager store => AtWorkshopStore(store),
        IWorkshopManager workshop => AtWorkshop(workshop),
        ISalesManager sales => AtSales(sales),
        IParkManager park => AtTradePost(park),
        _ => OfLegend((IVipManager)manager),
    };

    /// <summary>What a manager from an event city improves, for a player who may not have the card yet; empty for all others.</summary>
    public static Phrase GainsOfMaster(string id) => ManagerIds.VipManagerTypes.GetValueOrDefault(id) >= VipManagerType.SyrupMedal
        ? Phrase.Plain("+ {0}\n+ {1}", Phrase.Of($"mod1.{id}s"), Phrase.Of($"mod2.{id}s")) : default;

    /// <summary>What a locked manager waits for.</summary>
    public static Phrase RequirementOf(IManager manager) => manager switch
    {
        IVipManager { ManagerType: >= VipManagerType.SyrupMedal } => "require.new.legendary." + ManagerIds.FirstPartOf(manager.ID),
        IVipManager => "require.legendary.managers",
        IParkManager => default,
        _ when ManagerIds.IsOfWorkshop(manager.ID) => "require4.managers",
        IManufacturerManager => Phrase.Of("require.managers", MachineOf(manager)),
        ISalesManager sales => Phrase.Of("require.managers", Phrase.Of($"prestige.name.{sales.AccessPrestige}.prestige")),
        TransportationManager { Fleet: TransportType.FieldToBoxesDepotTransport } => Counting("require1.managers", manager),
        ITransportationManager => Counting("require2.managers", manager),
        _ => Counting("require3.managers", manager),
    };

    /// <summary>The line below a hired manager's card in a list.</summary>
    public static Phrase SummaryOf(IManager manager) => manager switch
    {
        IManufacturerManager machine => Phrase.Plain(Money.Of(Money.CoinOf(SoftMoneyButton.CityEvent), "{0}"), Times(machine.Modifier)),
        ITransportationManager fleet => Phrase.Plain("{0} {1}", Phrase.Of("transportation.popup2.managers"), StateOf(fleet)),
        IWarehouseStorageManager warehouse => Phrase.Of("storage.popup1.managers", StateOf(warehouse)),
        ISalesManager sales => Phrase.Of($"desc.short.sales{(int)sales.ManagerType}.managers", $"{sales.Modifier:0.##}"),
        _ => DutyOf(manager).Effects.Select(static effect => Phrase.Plain(Money.Of(effect.Icon, "{0}"), effect.Now)).First(),
    };

    public static Phrase StateOf(IAutomatingManager manager) => manager.IsAutomated ? "automation.on.managers" : "automation.off.managers";

    public static Phrase CardsOf(IManager manager) =>
        manager.IsMaxLevel ? "maxlevel.notion.small" : Phrase.Plain("{0}/{1}", manager.CardsCollected, manager.UpgradeCardCost);

    /// <summary>The picture of a manager's cards.</summary>
    public static string CardIconOf(IManager manager) => $"rarity/{manager.CardRarity.Look().Name()}.card";

    /// <summary>The picture of what a giver gives.</summary>
    public static string GiftOf(IVipManager giver) => Legends[giver.ManagerType].First;

    /// <summary>The name of the trade post that a manager runs.</summary>
    public static Phrase PostOf(IParkManager manager) => manager.ManagerPrint + ".name";

    private static ManagerDuty AtMachine(IManufacturerManager manager)
    {
        var (machine, product) = Machines[ManagerIds.FirstPartOf(manager.ID)[..^1].ToLowerInvariant()];
        return new(Phrase.Of("desc.popup.managers", MachineOf(manager)), machine, product, Main(manager, Coins, "income.modifier.managers", Times));
    }

    private static ManagerDuty AtFleet(TransportationManager manager)
    {
        var (vehicle, place, load) = manager.Fleet switch
        {
            TransportType.FieldToBoxesDepotTransport => ("transport/truck.full", "production/depot", Box),
            TransportType.WarehouseToWorkshopTransport => ("transport/loader.teal.full", Workshop, Panel),
            _ => ("transport/loader.blue.full", Van, Panel),
        };
        int capacity = manager.CurrentModifiedCapacity;
        return new($"head.{string.Join('.', manager.ID.ToLowerInvariant().Split('.')[..2])}.managers", vehicle, place,
            Effect(manager, Speed, "speed.modifier.managers", Times, manager.SpeedModifier, manager.NextLevelSpeedModifier),
            Effect(manager, load, "capacity.modifier.managers", Count, capacity,
                capacity + manager.NextLevelCapacityModifier - manager.CapacityModifier));
    }

    private static ManagerDuty AtWarehouse(IStorageManager manager)
    {
        int places = Enumerable.Range(0, 3).Sum(manager.GetStorageCapacity);
        return new("head.popup.warehouse.managers", Warehouse, Van,
            Effect(manager, Warehouse, "storage.popup.managers", Count, places, places + manager.NextLevelStorageModifier1),
            Effect(manager, Panel, "storage.popup2.managers", Count, manager.StorageModifier2, manager.NextLevelStorageModifier2),
            Effect(manager, Coins, "storage.popup3.managers", Share, manager.Level > 0 ? manager.Modifier : 0, manager.NextLevelModifier),
            Effect(manager, Hourglass, "storage.popup4.managers", Interval, manager.StorageModifier3, manager.NextLevelStorageModifier3));
    }

    private static ManagerDuty AtWorkshopStore(IStorageManager manager)
    {
        return new(HeadOf(manager), Workshop, "material/bricks",
            Room(0, Panel, "products.workshop", manager.NextLevelStorageModifier1 - manager.StorageModifier1),
            Room(1, "material/wood", "material1.workshop", manager.NextLevelStorageModifier2 - manager.StorageModifier2),
            Room(2, "material/bricks", "material2.workshop", manager.NextLevelStorageModifier3 - manager.StorageModifier3));

        ManagerEffect Room(int stack, string icon, Phrase content, int more) =>
            Effect(manager, icon, Phrase.Fact("desc.popup." + manager.ID, content), Count,
                manager.GetStorageCapacity(stack), manager.GetStorageCapacity(stack) + more);
    }

    private static ManagerDuty AtWorkshop(IWorkshopManager manager)
    {
        string name = "desc.popup." + manager.ID;
        var effect = manager.ManagerType switch
        {
            WorkshopManagerType.Product => Main(manager, Panel, name, LessPercent),
            WorkshopManagerType.Time => Main(manager, Speed, name, Times),
            _ => Main(manager, Coins, name, static factor => Times(Math.Max(1, factor))),
        };
        return new(HeadOf(manager), Workshop, effect.Icon, effect);
    }

    private static ManagerDuty AtSales(ISalesManager manager)
    {
        string name = $"desc.popup.sales{(int)manager.ManagerType}.managers";
        var effect = manager.ManagerType switch
        {
            SaleManagerType.Coins => Main(manager, "currency/manager", name, Times),
            SaleManagerType.Time => Main(manager, Hourglass, name, static seconds => ChangeOf(seconds, "−{0}")),
            SaleManagerType.Product => Main(manager, Panel, name, MorePercent),
            SaleManagerType.Income => Main(manager, Coins, name, Times),
            _ => Main(manager, "booster/sale", name, static seconds => ChangeOf(seconds, "+{0}")),
        };
        return new($"head.popup.sales{(int)manager.ManagerType}.managers", Van, effect.Icon, effect);
    }

    private static ManagerDuty AtTradePost(IParkManager manager)
    {
        var post = PostOf(manager);
        return new(Phrase.Fact("head.popup.managers.park", post), BlueprintLooks.Of(manager.ManagerPrint).Model, "menu/park",
            Main(manager, "currency/park", Phrase.Of("income.mod.managers.park", post), Times));
    }

    private static ManagerDuty OfLegend(IVipManager manager)
    {
        var (first, second) = Legends[manager.ManagerType];
        bool hired = manager.Level > 0;
        ManagerEffect[] effects = manager.ManagerType switch
        {
            _ when manager.IsGiver =>
            [
                Effect(manager, first, manager.ManagerType == VipManagerType.Hard ? "hard.crystals" : $"mod.{manager.ID}s", Count,
                    hired ? manager.Effect1 : 0, manager.NextLevelEffect1),
                Effect(manager, second, "hard.cooldown", Minutes, hired ? manager.Effect2 : 0, manager.NextLevelEffect2),
            ],
            VipManagerType.MaterialOrder => [First(static factor => MorePercent((factor - 1) * 100))],
            VipManagerType.Fields => [First(Times), Second(static factor => LessPercent((1 - factor) * 100))],
            VipManagerType.OrderStorage =>
                [First(Times), Effect(manager, second, $"mod2.{manager.ID}s", Count, hired ? manager.Effect2 : 0, manager.NextLevelEffect2)],
            < VipManagerType.OrderStorage or VipManagerType.IncomePark => [First(Times)],
            _ => [First(Times), Second(Times)],
        };
        return new(manager.ID + ".desc", first, second, effects);

        ManagerEffect First(Func<double, Phrase> write) =>
            Effect(manager, first, $"mod1.{manager.ID}s", write, manager.Effect1, manager.NextLevelEffect1);

        ManagerEffect Second(Func<double, Phrase> write) =>
            Effect(manager, second, $"mod2.{manager.ID}s", write, manager.Effect2, manager.NextLevelEffect2);
    }

    private static ManagerEffect Main(ISingleModifierManager manager, string icon, Phrase name, Func<double, Phrase> write) =>
        Effect(manager, icon, name, write, manager.Modifier, manager.NextLevelModifier);

    /// <summary>What the next level leaves as it is has no next value.</summary>
    private static ManagerEffect Effect(IManager manager, string icon, Phrase name, Func<double, Phrase> write, double now, double next) =>
        new(icon, name, write(now), manager.IsMaxLevel || write(next) == write(now) ? default : write(next));

    private static Phrase MachineOf(IManager manager) => ManagerIds.FirstPartOf(manager.ID).ToLowerInvariant() + ".builds";

    private static Phrase HeadOf(IManager manager) => $"head.popup.{manager.ID.Replace(".Manager", "")}.managers";

    private static Phrase Counting(string key, IManager manager) =>
        Phrase.Of(key, manager.UnlockConditionCounter, manager.UnlockConditionCounter + manager.UnlockConditionCountLeft);

    private static Phrase Times(double factor) => factor > 0 ? Phrase.Plain($"×{factor:0.##}") : default;

    private static Phrase Count(double count) => Phrase.Plain($"{count:0}");

    private static Phrase MorePercent(double percent) => Phrase.Plain($"+{percent:0.#}%");

    private static Phrase LessPercent(double percent) => Phrase.Plain($"−{percent:0.#}%");

    /// <summary>Of the price that the player gets; empty before the manager is hired.</summary>
    private static Phrase Share(double share) => share > 0 ? Phrase.Plain($"{share * 100:0}%") : default;

    /// <summary>Empty before the manager is hired: nothing happens every 0 seconds.</summary>
    private static Phrase Seconds(double seconds) => seconds > 0 ? Phrase.Plain("{0}{1}", $"{seconds:0.#}", Phrase.Of("seconds")) : default;

    private static Phrase Interval(double seconds) => seconds > 0 ? Phrase.Time((long)seconds) : default;

    private static Phrase ChangeOf(double seconds, string pattern) => seconds > 0 ? Phrase.Plain(pattern, Seconds(seconds)) : default;

    private static Phrase Minutes(double minutes) => minutes > 0 ? Phrase.Time((long)minutes * 60, TimeFormatter.TimeType.Hours) : default;
}
