/*
 * Runs the finished workshop: it joins the stock, the material market, the blueprints, the offers
 * and the rewards, and passes one order through them. OnInjection builds these parts, listens to
 * their changes, and restores the saved orders or makes new offers. After that the player's calls
 * move the order on: OnAcceptOrder takes an offer, OnLaunchStage pays for a stage, and
 * OnTakeReward ends the order and brings new offers. Tick closes a stage when its time is over, so
 * skipping time only shortens the wait. Orders.CurrentOrder is the state they share; it is null
 * while the player still chooses, and nearly every step checks it first.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The finished workshop: leads one order at a time from its offer through its stages to its reward.</summary>
internal sealed class CompletedWorkshop(IDataBase db, WorkshopGameDataContainer data, BlueprintsHolder holder, BuildMaterials materials)
    : WorkshopBehaviour(db), IWorkshopMaterials, IOrderConditions, IInjectable
{
    /// <summary>
    /// Continues the count of the building site, whose Level is 0 and then 1.
    /// </summary>
    private const int BuiltLevel = 2;

    [Inject] private IWorkshopManagers _managers = null!;
    [Inject] private IManagerWindowTabActivator _managerTabs = null!;
    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private ITaskBehaviour _taskBehaviour = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private IShopController _shop = null!;
    [Inject] private IOffersCollector _offersCollector = null!;
    [Inject] private ILootboxes _lootboxes = null!;
    [Inject] private IVipClub _vipClub = null!;
    [Inject] private IUpdateSubscription _updates = null!;

    /// <summary>
    /// OnInjection needs the database again for the parts it builds, after the constructor has run.
    /// </summary>
    private readonly IDataBase _db = db;
    private SkipAdvert _skipAdvert = null!;

    /// <summary>An order was paid, and leaves the workshop.</summary>
    public event Action? OrderPaid;

    /// <summary>What it brought can be shown now.</summary>
    public event Action<BlueprintReward>? RewardHandedOver;

    public event Action? OrderCancelled;

    public WorkshopHistory History { get; } = new(db);

    /// <summary>
    /// Null until OnInjection has run, as are the parts below; only History exists from the start.
    /// </summary>
    public WorkshopStore Store { get; private set; } = null!;

    public MaterialMarket Market { get; private set; } = null!;

    public BlueprintShelf Blueprints { get; private set; } = null!;

    public BlueprintOrderGenerator Generator { get; private set; } = null!;

    public BlueprintOrders Orders { get; private set; } = null!;

    public BlueprintRewards Rewards { get; private set; } = null!;

    /// <summary>
    /// A copy taken from the managers, so OnManagerChanged has to replace it whenever one of them
    /// changes.
    /// </summary>
    public OrderManagerMods ManagerMods { get; private set; }

    public WorkshopBlueprintOrder? CurrentOrder => Orders.CurrentOrder;

    public override WorkshopStage Stage => WorkshopStage.Completed;

    public override int Level => BuiltLevel;

    public override MaterialAmounts Stock => Store.Stock;

    public override MaterialAmounts Capacity => Store.Capacity;

    public override bool CanCreateWarehouseToWorkshopOrder => Stock.Products < Capacity.Products;

    /// <summary>
    /// Batch ends with the index of the running stage, counted from 0. With 3 stages, a batch that
    /// ends at 1 gives the key for a stage (1 &lt; 2), and one that ends at 2 gives the key for the
    /// whole order. Without a running order the key is null and the time -1.
    /// </summary>
    public override (string? Key, long Seconds) TimeUntilComplete => CurrentOrder is { IsRunning: true } order
        ? (order.Batch[^1] < order.StageCount - 1 ? "EndStageWorkshop" : "EndOrderWorkshop", order.SecondsLeft)
        : (null, -1);

    /// <summary>The products are there, and so is the building material unless it can be bought.</summary>
    public bool CanLaunchStage => CurrentOrder is { WaitingForMaterials: true, IsTimeUp: false, StageRequirements: var need }
        && Stock.Products >= need.Products && (Stock.Covers(need) || MissingMaterials is not null);

    /// <summary>What the next stage lacks, if it is for sale.</summary>
    public MaterialOffer? MissingMaterials => CurrentOrder is { WaitingForMaterials: true } order ? Market.OfferFor(order.StageRequirements) : null;

    /// <summary>Members with a limit of adverts are not to waste one on the last minutes.</summary>
    public bool OffersSkipAdvert =>
        CurrentOrder is { IsRunning: true } order && !(_vipClub is { Purchased: true, Type: VipClubType.Limited } && order.LessThan5MinUntilEnd);

    /// <summary>
    /// The order of these steps matters, since the parts are handed to one another: Market takes
    /// Store, Generator and Rewards take Blueprints, and Orders takes Generator. The handlers are
    /// attached before the orders are restored or generated, so a change raised by that already
    /// reaches them.
    /// </summary>
    public void OnInjection()
    {
        var timers = data.Default.OrderTimersData;
        _skipAdvert = new(AdvertsLockedUntil, new(_db, "workshop.rewardButton.adCounter", 0, SaveType.CityDependent),
            new(timers.BlueprintStageSkipAdSkipCooldown, timers.BaseCd, timers.ExtraCd, timers.MaxCounter), _vipClub);
        ManagerMods = OrderManagerMods.Of(_managers);
        Store = new(_db, CollectedProducts, materials, data.Default.CapacityData, _managers.GetStorageManager, _taskBehaviour);
        Market = EntryPoint.DirectInject(new MaterialMarket(_db, data, Store));
        Blueprints = EntryPoint.DirectInject(new BlueprintShelf(data, holder));
        Generator = EntryPoint.DirectInject(new BlueprintOrderGenerator(data, Blueprints, History, this));
        Rewards = EntryPoint.DirectInject(new BlueprintRewards(data, Blueprints, this));
        Orders = new(_db, data, Generator);

        Store.Changed += OnChanged;
        Orders.Changed += OnChanged;
        Blueprints.Changed += OnChanged;
        Blueprints.Upgraded += Orders.Reveal;
        foreach (var manager in _managers.GetAllWorkshopManagers) manager.AddOnManagerAnyStateChangeCallback(OnManagerChanged);
        _updates.Every(1, Market.RefillAtNewDay);
        // OpenWhatFirstOrderOpens runs only with the first reward, so at later starts the tab is
        // opened from the saved flag.
        if (History.AnyOrderDone.Value) _managerTabs.SetActiveTabBlocks(ManagersTab.Park, true);
        if (!Orders.TryRestore()) GenerateOrders();
    }

    /// <summary>
    /// Offers expire only while no order is taken. A running stage is closed here once its time is
    /// over, whether it ran out or was shortened by a skip.
    /// </summary>
    public override void Tick()
    {
        if (CurrentOrder is not { } order) Orders.ReplaceExpiredOffer();
        else if (order.IsStageOver) CompleteStage(order);
    }

    public override void Pause(bool isAway) => _skipAdvert.Pause(isAway);

    public override void CheatReset()
    {
        base.CheatReset();
        History.Forget();
    }

    // ---------- materials ----------

    public override void CollectMaterials(ProductType type, int count) => Store.CollectMaterials(type, count);

    /// <summary>
    /// A type that is no workshop material gives 0 and is never used as an index; so does the lack
    /// of an order.
    /// </summary>
    public int GetRequiredMaterialsForCurrentOrder(ProductType type) =>
        MaterialAmounts.Types.Contains(type) ? CurrentOrder?.TotalRequirements[type] ?? 0 : 0;

    public bool IsMaterialsAtMax(ProductType type) => Store.IsMaterialsAtMax(type);

    /// <summary>False, and nothing happens, when the offer no longer holds or the player cannot pay.</summary>
    public bool BuyInsufficientMaterials(MaterialOffer offer) =>
        CurrentOrder is { WaitingForMaterials: true } order && Market.BuyInsufficientMaterials(offer, order.BlueprintID);

    // ---------- offers ----------

    /// <summary>Seconds that the player has for an express order.</summary>
    public int ExpressOrderCompletionTime(WorkshopBlueprintOrder order) => data.IsNewExpressOrderGenerationInTest && History.ExpressOrderDone.Value
        ? (int)(order.ActualDuration * order.Data.ExpressOrderCompleteTimeMod)
        : (int)TimeSpan.FromHours(data.Default.ExpressOrdersData.CompleteTime).TotalSeconds;

    /// <summary>Other offers, for an advert. One that was skipped locks the next for a while.</summary>
    public void RegenerateOrders(AdWatchResult result)
    {
        // New offers would replace the order in hand, so nothing is done while there is one.
        if (result == AdWatchResult.NotWatched || CurrentOrder is not null) return;
        // What is left here is an advert that was skipped: the offers are still renewed, but the
        // lock is saved first.
        if (result != AdWatchResult.Watched)
            AdvertsLockedUntil.Save(GameTime.Now.AddSeconds(data.Default.OrderTimersData.RefreshOrdersAdSkipCooldown));
        GenerateOrders();
    }

    public void OnAcceptOrder(int place)
    {
        // The place is an index into Orders.Offers. An empty place, a locked blueprint or an order
        // already taken ends the call before anything changes.
        if (CurrentOrder is not null || Orders.Offers[place] is not { IsBlueprintLocked: false } order) return;
        order.Accept(ExpressOrderCompletionTime(order));
        AudioController.CallTrigger(AudioController.WorkshopOrderTakenTrigger);
        Store.BeginOrder();
        Orders.Save();
        // Comes last because it compares the accepted order's needs with what Store has collected.
        OfferMaterials(order);
    }

    /// <summary>What launched stages have taken is lost.</summary>
    public void OnCancelOrder()
    {
        // Raised before the new offers are made, so listeners can still read the order that is
        // being given up.
        OrderCancelled?.Invoke();
        GenerateOrders();
    }

    // ---------- stages ----------

    /// <summary>Nothing happens unless all is there.</summary>
    public void OnLaunchStage()
    {
        // CanLaunchStage is also true when building material is lacking but for sale, so the stock
        // is checked once more. With 10 products and 3 of a material, for a need of 10 and 5, the
        // stage may be offered but does not start until the other 2 are bought.
        if (!CanLaunchStage || CurrentOrder is not { } order || !Stock.Covers(order.StageRequirements)) return;
        // LaunchStage returns what the stage costs, and just that leaves the stock.
        Store.Spend(order.LaunchStage());
        ReportStage(order, isStart: true);
        AudioController.CallTrigger(AudioController.WorkshopStageStartTrigger);
        Orders.Save();
    }

    /// <summary>
    /// Only the remaining time changes here. If none is left, the next Tick completes the stage.
    /// </summary>
    public override void OnTimeSkipPurchase(int seconds)
    {
        if (CurrentOrder is not { IsRunning: true } order) return;
        order.Shorten(seconds);
        Orders.Save();
    }

    public void OnRewardedSkip()
    {
        _skipAdvert.OnWatched();
        OnTimeSkipPurchase(WorkshopBlueprintOrder.AdvertSkip);
    }

    public void OnHardSkip()
    {
        if (CurrentOrder is not { IsRunning: true, HardSkipPrice: var price } order) return;
        // A price below 1 is free, and the purchase is not even tried. Otherwise the stage
        // completes only if the payment succeeds.
        if (price < 1 || _hardCurrency.HardCurrencyPurchase("workshop", "speed up", "order", price)) CompleteStage(order);
    }

    // ---------- the reward ----------

    public void OnTakeReward()
    {
        // The state changes right below, so a second tap on the same order stops here and cannot
        // pay twice.
        if (CurrentOrder is not { State: OrderState.Completed } order) return;
        order.Snapshot.OrderState = OrderState.RewardTaken;
        if (order.IsExpress) History.ExpressOrderDone.Save(true);
        // The reward must be paid before GenerateOrders, which puts new offers in the place of
        // this order.
        var reward = Rewards.Pay(order);
        History.CompletedOrders.Save(History.CompletedOrders.Value + 1);
        ReportOrderToTasks();
        // Read before the flag is saved; afterwards every order would look like a later one.
        bool isFirst = !History.AnyOrderDone.Value;
        History.AnyOrderDone.Save(true);
        if (isFirst) OpenWhatFirstOrderOpens();
        GenerateOrders();
        OrderPaid?.Invoke();
        AudioController.CallTrigger(AudioController.WorkshopOrderSentTrigger);
        HandOver(reward);
    }

    /// <summary>
    /// The common way to new offers: at the first start, after an advert, after cancelling and
    /// after a reward. The store is told before the offers are made.
    /// </summary>
    private void GenerateOrders()
    {
        Store.BeginOrder();
        Orders.GenerateOrders();
    }

    /// <summary>
    /// The copy is renewed first, so that whatever reads ManagerMods while the end of the stage is
    /// recalculated sees the new values. The result is saved because the stage's end may have
    /// moved.
    /// </summary>
    private void OnManagerChanged()
    {
        ManagerMods = OrderManagerMods.Of(_managers);
        CurrentOrder?.RecalculateStageEndTimestamp();
        Orders.Save();
    }

    /// <summary>The shop helps with an express order, and with any that takes more than has been collected.</summary>
    private void OfferMaterials(WorkshopBlueprintOrder order)
    {
        var missing = order.TotalRequirements.Beyond(Store.Collected);
        // A default value means that nothing is missing. An express order goes on even then.
        if (!order.IsExpress && missing == default) return;
        var small = data.SpecialOffers["WorkshopMaterialOffer"].StageContentData;
        // True when the small offer would not cover the gap in either material: if it holds 20 of
        // BM1 and 25 are missing, the flag is set; with 15 missing it depends on BM2 alone.
        _shop.ShowWorkshopCampaignOffer(missing.Material1 > AmountOf("BM1") || missing.Material2 > AmountOf("BM2"));

        // An offer that does not list the material counts as 0, so any gap in it sets the flag.
        int AmountOf(string material) => Array.Find(small, content => content.RewardType == material)?.RewardCount ?? 0;
    }

    /// <summary>
    /// Reached from Tick and from a paid skip. The report goes first, while Batch still describes
    /// the stage that is ending.
    /// </summary>
    private void CompleteStage(WorkshopBlueprintOrder order)
    {
        ReportStage(order, isStart: false);
        order.CompleteStage(Store.Collected);
        Orders.Save();
    }

    /// <summary>
    /// Stages are reported from 1, so a batch that ends at index 0 is stage 1. The order's
    /// blueprint must be on the shelf, as its BuiltCount is read without a check.
    /// </summary>
    private void ReportStage(WorkshopBlueprintOrder order, bool isStart) => _analytics.OnWorkshopOrderStartOrFinish(
        isStart, order.BlueprintID, order.IsExpress ? "express" : "simple",
        Blueprints.Get(order.BlueprintID)!.Snapshot.BuiltCount, order.Batch[^1] + 1);

    /// <summary>Tasks in blocks have a name of their own for the workshop's orders. A fault among the tasks must not cost the reward.</summary>
    private void ReportOrderToTasks()
    {
        try
        {
            // The separate name is used only when no task asks for Progression.Workshop. A null
            // task does not count as one that does, and an empty list passes.
            if (data.IsTaskBlocksInTest && _taskBehaviour.GetAllTasks().All(static task => task?.Progression != Progression.Workshop))
                _taskBehaviour.ProcessActiveTaskChange(TaskType.Make, Progression.None, "WorkshopOrders", 1);
            else _taskBehaviour.ProcessActiveTaskChange(TaskType.Make, Progression.Workshop, "Orders", 1);
        }
        catch (Exception error)
        {
            Log.EmptyTraceLog("COMPLETED WORKSHOP TASK PROGRESS FAILED");
            Journal.Unhandled(error);
        }
    }

    private void OpenWhatFirstOrderOpens()
    {
        _shop.ShowRecipeLootbox();
        _shop.ShowParkManagersLootbox();
        _managerTabs.SetActiveTabBlocks(ManagersTab.Park, true);
    }

    /// <summary>A box goes to the shop. If the shop does not take it, it is opened before the rest is shown.</summary>
    private void HandOver(BlueprintReward reward)
    {
        // Show is handed to the collector and not called here, so the collector decides when the
        // reward appears. If it refuses, the box is opened directly, and the reward then goes out
        // with an empty Lootbox so that listeners do not present the box a second time.
        if (reward.Lootbox.Length == 0) Show();
        else if (!_offersCollector.TryStackOffer(reward.Lootbox, 1, false, Show))
            _lootboxes.Open(reward.Lootbox, LootboxActionBy.free, () => RewardHandedOver?.Invoke(reward with { Lootbox = "" }), false);

        void Show() => RewardHandedOver?.Invoke(reward);
    }
}
