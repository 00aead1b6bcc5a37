using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Draws the workshop's offers: three at a time, now and then with an express order first or a secret blueprint last.</summary>
internal sealed class BlueprintOrderGenerator(
    WorkshopGameDataContainer data, BlueprintShelf shelf, WorkshopHistory history, IOrderConditions conditions)
{
    public const int OrderCount = 3;

    /// <summary>The other clients are numbered below it.</summary>
    private const int ExpressIcon = 3;

    /// <summary>Older saves lack some values of an order; they read as less than this.</summary>
    private const float Missing = .1f;

    [Inject] private IGetProductionIncome _income = null!;

    public bool ForceExpressOrder { get; set; }

    public bool ForceLockedOrder { get; set; }

    /// <summary>The first order ever takes only moments.</summary>
    public bool IsFirstOrderFast => data.IsFastFirstOrderInTest && !history.AnyOrderDone.Value;

    private WorkshopBasicGameData.ExpressOrders Express => data.Default.ExpressOrdersData;

    private WorkshopBlueprintData[] Opened => [.. shelf.All.Where(static blueprint => blueprint.IsOpened).Select(static blueprint => blueprint.Data)];

    /// <summary>Null when no blueprint is opened.</summary>
    public WorkshopBlueprintOrder[]? Generate()
    {
        var opened = Opened;
        if (opened.Length == 0)
        {
            Journal.Error("Workshop has no opened blueprints");
            return null;
        }
        if (history.AnyOrderDone.Value) history.Generations.Save(history.Generations.Value + 1);
        bool isExpress = DrawExpress() || ForceExpressOrder;
        var rows = data.IsNewOrderGenerationInTest
            ? DrawByDuration(opened, isExpress) : [.. Enumerable.Range(0, OrderCount).Select(_ => opened.RandomElement())];
        var secret = DrawSecret();
        List<int> icons = [.. Enumerable.Range(0, ExpressIcon)];
        return
        [
            isExpress && history.AnyOrderDone.Value ? CreateExpressOrder(opened) : CreateOrder(rows[0], Take(icons)),
            CreateOrder(rows[1], Take(icons)),
            CreateOrder(secret ?? rows[2], Take(icons), isLocked: secret is not null),
        ];
    }

    /// <summary>An ordinary order, with a client whom the others do not show.</summary>
    public WorkshopBlueprintOrder CreateBeside(IEnumerable<WorkshopBlueprintOrder> others)
    {
        int freeIcon = Enumerable.Range(0, ExpressIcon).Except(others.Select(static order => order.Snapshot.Icon)).FirstOrDefault();
        return CreateOrder(Opened.RandomElement(), freeIcon);
    }

    /// <summary>Draws what the record lacks. Its blueprint must be in the sheet.</summary>
    public WorkshopBlueprintOrder Restore(WorkshopBlueprintOrderSnapshot saved)
    {
        var row = data.Blueprints[saved.BlueprintID!];
        if (saved.ProductIncome < Missing) saved.ProductIncome = _income.ProductionIncome;
        if (saved.SoftRewardRandomRange < Missing) saved.SoftRewardRandomRange = Chance.Shared.Range(row.MinSoftMod, row.MaxSoftMod);
        if (saved.HardRewardRandomRange < Missing) saved.HardRewardRandomRange = Chance.Shared.Range(row.HardRewardMin, row.HardRewardMax);
        return new(saved, IsFirstOrderFast && row.Name == Blueprint.First ? row.FastCopy() : row, conditions);
    }

    private static bool Roll(float percent) => Chance.Shared.Value * 100 < percent;

    private static int Take(List<int> icons)
    {
        int icon = icons.RandomElement();
        icons.Remove(icon);
        return icon;
    }

    /// <summary>Where sets are counted, the first express order comes with a set of the sheet's choice, and none before.</summary>
    private bool DrawExpress()
    {
        int setsToGo = Express.FirstExpressOrderCreatedAtRoll - 1 - history.Generations.Value;
        return data.IsFirstExpressOrderCreatedAfterRollInTest && setsToGo >= 0 ? setsToGo == 0 : Roll(Express.AppearChance);
    }

    /// <summary>One as short as the first blueprint, and two longer ones where there are any. Shorter ones are never offered.</summary>
    private WorkshopBlueprintData[] DrawByDuration(WorkshopBlueprintData[] opened, bool isExpress)
    {
        float limit = data.Blueprints[Blueprint.First].BaseDuration;
        var shortOnes = Array.FindAll(opened, row => row.BaseDuration == limit);
        var longOnes = Array.FindAll(opened, row => row.BaseDuration > limit);
        if (longOnes.Length == 0) longOnes = shortOnes;
        return [shortOnes.RandomElement(), (isExpress ? shortOnes : longOnes).RandomElement(), longOnes.RandomElement()];
    }

    private WorkshopBlueprintData? DrawSecret()
    {
        bool isDue = ForceLockedOrder || (history.ExpressOrderDone.Value && Roll(data.Default.LockedOrder.RollPercent));
        return isDue ? shelf.All.Where(static blueprint => !blueprint.IsOpened).RandomElementNullable()?.Data : null;
    }

    private WorkshopBlueprintOrder CreateExpressOrder(WorkshopBlueprintData[] opened)
    {
        bool mayBeAny = data.IsNewOrderGenerationInTest && history.ExpressOrderDone.Value;
        var order = CreateOrder(mayBeAny ? opened.RandomElement() : data.Blueprints[0], ExpressIcon);
        order.Snapshot.IsExpress = true;
        order.Snapshot.AvailableLimitTimestamp = GameTime.Now.AddSeconds(Express.AvailableTime);
        return order;
    }

    private WorkshopBlueprintOrder CreateOrder(WorkshopBlueprintData row, int icon, bool isLocked = false) => Restore(new()
    {
        BlueprintID = row.Name,
        Icon = icon,
        IsBlueprintLocked = isLocked,
        RequirementsProgressiveCalculations = data.IsWorkshopOrdersRequirementsProgressiveCalculationsInTest,
    });
}
