namespace Velmora.Game;

/// <summary>Pays for orders, and counts them for tasks and for the managers who join after so many.</summary>
internal sealed class OrderRewards(CityEventType city)
{
    /// <summary>The lootboxes make that of the city of it.</summary>
    public const string VipLootbox = "FreeLootbox";

    [Inject] private ISoftCurrency _money = null!;
    [Inject] private IManagerPointCurrency _coins = null!;
    [Inject] private ILootboxes _lootboxes = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IStorageManagers _storageManagers = null!;
    [Inject] private ITransportationManagers _fleetManagers = null!;
    [Inject] private IManagersSaveOnUnlocked _managers = null!;
    [Inject] private ITaskBehaviour _tasks = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private ICloudSave _cloudSave = null!;

    /// <summary>The player has claimed a reward.</summary>
    public event Action? Claimed;

    public void PayClaim(IOrder order)
    {
        switch (order)
        {
            case SalesOrder sale: PaySale(sale); break;
            case WorkshopMaterialOrder trade: PayMaterial(trade); break;
            case VipOrder vip: PayLootbox(vip); break;
        }
        _cloudSave.SaveOnCloud();
        CountClaim();
    }

    public void PayManagerSale(IManagerOrder order)
    {
        _money.EarnSoftCurrency("", "", order.Reward);
        _analytics.OnWarehouseOrderDone("manager");
    }

    /// <summary>The manager of the loaders joins after so many.</summary>
    public void CountSoldPiece() => _managers.CountTowardsUnlock(_fleetManagers.GetWarehouseLoaderManager);

    public void CountCompleted(IOrder order) => _tasks.ProcessActiveTaskChange(TaskType.Sell, Progression.Product, "Product", order.CollectedProduct);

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
        _managers.CountTowardsUnlock(_storageManagers.GetWarehouseManager);
        _tasks.ProcessActiveTaskChange(TaskType.Make, Progression.Client, "Orders", 1);
        Claimed?.Invoke();
    }

    private void PaySale(SalesOrder order)
    {
        var (group, action) = city == CityEventType.None ? ("warehouse", "reward") : (city.LowerName(), "warehouse");
        _money.AddSoftCurrency("", "", order.Reward);
        _coins.AddManagerPointCurrency(group, action, "reward", order.ManagerPointReward, "free", sendStats: true);
        _analytics.OnWarehouseOrderDone("simple");
    }

    private void PayMaterial(WorkshopMaterialOrder order)
    {
        int amount = (int)MathF.Round((float)order.Reward, MidpointRounding.ToEven);
        bool isFirst = order.RewardProductType == ProductType.BuildMaterial1;
        _workshop.CollectMaterials(order.RewardProductType, amount);
        _analytics.OnBuildingMaterial(true, "warehouse", "reward", "reward", isFirst ? amount : 0, isFirst ? 0 : amount);
        _analytics.OnWarehouseOrderDone("workshop");
    }

    private void PayLootbox(VipOrder order)
    {
        _analytics.OnLootboxAction("warehouse", "vip-order", "vip-order", order.LootboxID, 1, "adv");
        _analytics.OnWarehouseOrderDone("vip");
        _lootboxes.Open(_lootboxes.Generate(VipLootbox, LootboxActionBy.free), static () => { }, noAnim: false, closingMuted: false);
    }
}
