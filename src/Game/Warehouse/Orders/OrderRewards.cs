namespace Velmora.Game;

/// <summary>Pays for orders, and counts them for tasks and for the managers who join after so many.</summary>
internal sealed class OrderRewards(
    CityEventType city, ISoftCurrency money, IManagerPointCurrency coins, ILootboxes lootboxes, IWorkshop workshop, ManagerUnlocks unlocks,
    ITaskBehaviour tasks, IAnalyticsController analytics, ICloudSave cloudSave)
{
    private const string VipLootbox = "FreeLootbox";

    /// <summary>The player has claimed a reward.</summary>
    public event Action? Claimed;

    public void PayClaim(IOrder order)
    {
        switch (order)
        {
            case SalesOrder sale: PaySale(sale); break;
            case WorkshopMaterialOrder trade: PayMaterial(trade); break;
            case VipOrder: PayLootbox(); break;
        }
        cloudSave.SaveOnCloud();
        CountClaim();
    }

    public void PayManagerSale(IManagerOrder order)
    {
        money.EarnSoftCurrency("", "", order.Reward);
        analytics.OnWarehouseOrderDone("manager");
    }

    public void CountSoldPiece() => unlocks.CountSoldPiece();

    public void CountCompleted(IOrder order) => tasks.ProcessActiveTaskChange(TaskType.Sell, Progression.Product, "Product", order.CollectedProduct);

    /// <summary>Ends an order that can get no more. False when it has got nothing, and is worth nothing.</summary>
    public bool Settle(IOrder? order)
    {
        if (order is not BaseOrder { State: OrderState.Accepted, CollectedProduct: > 0 } begun) return false;
        begun.Settle();
        CountCompleted(begun);
        return true;
    }

    public void CountClaim()
    {
        unlocks.CountClaim();
        tasks.ProcessActiveTaskChange(TaskType.Make, Progression.Client, "Orders", 1);
        Claimed?.Invoke();
    }

    private void PaySale(SalesOrder order)
    {
        var (group, action) = city == CityEventType.None ? ("warehouse", "reward") : (city.LowerName(), "warehouse");
        money.AddSoftCurrency("", "", order.Reward);
        coins.AddManagerPointCurrency(group, action, "reward", order.ManagerPointReward, "free", sendStats: true);
        analytics.OnWarehouseOrderDone("simple");
    }

    private void PayMaterial(WorkshopMaterialOrder order)
    {
        int amount = (int)MathF.Round((float)order.Reward, MidpointRounding.ToEven);
        bool isFirst = order.RewardProductType == ProductType.BuildMaterial1;
        workshop.CollectMaterials(order.RewardProductType, amount);
        analytics.OnBuildingMaterial(true, "warehouse", "reward", "reward", isFirst ? amount : 0, isFirst ? 0 : amount);
        analytics.OnWarehouseOrderDone("workshop");
    }

    private void PayLootbox()
    {
        string name = city == CityEventType.None ? VipLootbox : VipLootbox + city;
        analytics.OnLootboxAction("warehouse", "vip-order", "vip-order", name, 1, "adv");
        analytics.OnWarehouseOrderDone("vip");
        lootboxes.Open(lootboxes.Generate(VipLootbox, LootboxActionBy.free), static () => { }, noAnim: false, closingMuted: false);
    }
}
