using Velmora.Game;

namespace Velmora.Driver;

/// <summary>
/// Supplies and builds the workshop, raises blueprints, and takes the order that pays most medals for its materials; while trees lack cards
/// rather than medals, one that may bring them.
/// </summary>
internal sealed class WorkshopHabit : PlayerHabit
{
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IWarehouse _warehouse = null!;

    private int _hurriedInSitting;

    private WorkshopController Workshop => (WorkshopController)_workshop;

    /// <summary>The warehouse's order for a building material is worth more than a sale.</summary>
    public bool Lacks(ProductType material) =>
        Workshop.House is { CurrentOrder: { } order } house
            && house.Stock[material] < Math.Min(order.TotalRequirements[material], house.Capacity[material]);

    public override void Act()
    {
        if (!Hands.AreFree) return;
        ((WarehouseController)_warehouse).Deliveries.TakeWorkshopOrder();
        Workshop.Site?.StartBuild();
        Workshop.Site?.ProcessBuildFinished();
        if (Workshop.House is not { } house) return;
        Player.Diary.NoteFirst("workshop");
        Work(house);
        foreach (var blueprint in house.Blueprints.All.Where(house.Blueprints.CanUpgrade))
        {
            bool isWorthIt = !blueprint.IsOpened || blueprint.NextLevel!.MedalCost <= Player.HabitOf<TreesHabit>().SpareMedals;
            if (isWorthIt) house.Blueprints.UpgradeBlueprint(blueprint.ID);
        }
    }

    private void Work(CompletedWorkshop house)
    {
        switch (house.CurrentOrder)
        {
            case null:
                Hands.Act();
                house.Blueprints.GrantEarnedFragments(_workshop.GetCompletedOrders);
                house.OnAcceptOrder(house.Orders.Offers.Index()
                    .Where(static offer => !offer.Item.IsBlueprintLocked).MaxBy(offer => Worth(offer.Item)).Index);
                break;
            case { State: OrderState.Completed, BlueprintID: var id }:
                Hands.Act();
                house.OnTakeReward();
                Player.Diary.NoteFirst(id);
                break;
            case { IsTimeUp: true }:
                house.OnCancelOrder();
                break;
            default:
                house.OnLaunchStage();
                Hurry(house);
                break;
        }

        // A first order opens its trade post.
        (bool, bool, double) Worth(WorkshopBlueprintOrder order) => (
            house.Blueprints.Get(order.BlueprintID)!.Snapshot.BuiltCount <= 1,
            Player.HabitOf<TreesHabit>().LacksCards && order.Data.LootboxReward.StartsWith("Trees", StringComparison.Ordinal),
            (double)house.Rewards.Of(order).Medals / order.TotalRequirements.Products);
    }

    /// <summary>One advert in a sitting. A player who buys crystals spends them on what is missing, and on every wait.</summary>
    private void Hurry(CompletedWorkshop house)
    {
        if (Player.Manner.Style == Style.Paying)
        {
            if (house.MissingMaterials is { } missing) house.BuyInsufficientMaterials(missing);
            house.OnHardSkip();
        }
        if (!house.OffersSkipAdvert || _hurriedInSitting == Player.Sittings) return;

        _hurriedInSitting = Player.Sittings;
        Hands.Act();
        if (Hands.TryAdvert("workshop")) Player.WatchAdvert("workshop", house.OnRewardedSkip);
    }
}
