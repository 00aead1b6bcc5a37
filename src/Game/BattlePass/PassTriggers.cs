/*
 * Listens to events from all over the game and turns them into progress on the tasks of the pass.
 * SetTaskTriggers subscribes to what counts everywhere, then to either the leaderboard or the
 * factory's own events. Handlers report to the controller through CheckTask, some only after a
 * filter: adverts must be watched to the end, boxes must have a task, and some gains do not count
 * during the park's lessons.
 */
using Velmora.Engine;
using static Velmora.Game.TaskTypesBP;

namespace Velmora.Game;

/// <summary>Tells the pass what the player does all over the game.</summary>
internal sealed class PassTriggers(BattlePassController pass)
{
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IAdController _adverts = null!;
    [Inject] private IRealOfferPurchase _realPurchase = null!;
    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private IManagerPointCurrency _managerCoins = null!;
    [Inject] private IParkSoftCurrency _parkCurrency = null!;
    [Inject] private ILootboxes _lootboxes = null!;
    [Inject] private IManagerController _managers = null!;
    [Inject] private ILeaderboard _leaderboard = null!;
    [Inject] private IBrigadesController _brigades = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IWarehouse _warehouse = null!;
    [Inject] private ISpecialDelivery _delivery = null!;
    [Inject] private IWelcomeReward _welcome = null!;
    [Inject] private IParkCityTradePosts _tradePosts = null!;
    [Inject] private RewardEffectContainer _rewardEffects = null!;

    /// <summary>
    /// Call this once for each object: the handlers are added and not removed here, so a second
    /// call would count every event twice.
    /// </summary>
    public void SetTaskTriggers(bool inEventCity)
    {
        _adverts.OnRewardShowed += OnAdvertEnded;
        _realPurchase.OnRealPurchase += () => pass.CheckTask(buyShop);
        // The price is passed as the amount, so this task counts the currency spent and not the
        // number of purchases.
        _hardCurrency.OnCurrencyPurchase += price => pass.CheckTask(expendHard, price);
        _lootboxes.OnLootboxGenerated += CheckLootboxTask;
        _managers.OnUpgrade += () => CheckOutsideParkLessons(increaseManagers);
        if (inEventCity) _leaderboard.OnOpenWindow += () => pass.CheckTask(openLeaderboard);
        else SetFactoryTriggers();
    }

    private void SetFactoryTriggers()
    {
        _managerCoins.OnMedalsAdd += amount => CheckOutsideParkLessons(collectCoinsManagers, amount);
        _parkCurrency.OnParkSoftAdd += amount => CheckOutsideParkLessons(collectCredits, amount);
        _brigades.OnWatering += () => pass.CheckTask(treesWater);
        _brigades.OnPickBerry += () => pass.CheckTask(treesPick);
        // The points are read from the season's data when an order is paid, so a sheet set after
        // subscribing is the one that counts.
        _workshop.OnOrderTakeReward += () => OnOrderPaid(makeOrdersWorkshop, pass.Season.Data.WorkshopOrderPoints);
        _warehouse.OnOrderComplete += () => OnOrderPaid(makeOrders, pass.Season.Data.WarehouseOrderPoints);
        _delivery.OnCaseOpen += () => pass.CheckTask(openSpecialDelivery);
        _welcome.OnNewSessionReturned += () => pass.CheckTask(Return);
        _tradePosts.OnTradePostUpgrade += () => pass.CheckTask(increaseParkPrints);
        _workshop.OnBluePrintUpgrade += () => pass.CheckTask(increaseWorkshopPrints);
    }

    private void OnAdvertEnded(bool watched)
    {
        // An advert that was broken off brings no progress.
        if (watched) pass.CheckTask(lookRewardADS);
    }

    /// <summary>
    /// An order brings season points of its own, apart from whatever its task may pay.
    /// </summary>
    private void OnOrderPaid(TaskTypesBP kind, int points)
    {
        pass.AddPoints(points);
        pass.CheckTask(kind);
        _rewardEffects.FlyingMoney.EnableRewardEffect("battlepasspoints");
    }

    private void CheckLootboxTask(LootboxesType box)
    {
        // This box is handled apart because it must pass the check for the park's lessons; TaskOf
        // has no entry for it.
        if (box == LootboxesType.PMLootbox) CheckOutsideParkLessons(openPMLootbox);
        else if (TaskOf(box) is { } kind) pass.CheckTask(kind);
    }

    /// <summary>
    /// Several boxes may share one task: the Space and Sky variants count as the plain box, and the
    /// three module sizes as one kind. A box that is not listed gives null and moves no task.
    /// </summary>
    private static TaskTypesBP? TaskOf(LootboxesType box) => box switch
    {
        LootboxesType.SalesLootbox or LootboxesType.SalesLootboxSpace or LootboxesType.SalesLootboxSky => openSalesLootbox,
        LootboxesType.FreeLootbox or LootboxesType.FreeLootboxSpace or LootboxesType.FreeLootboxSky => openFreeLootbox,
        LootboxesType.ModuleSmallLootbox or LootboxesType.ModuleBigLootbox or LootboxesType.ModuleExLootbox => openModuleLootbox,
        LootboxesType.RecipeLootbox => openRecipeLootbox,
        LootboxesType.PremiumLootbox => openPremiumLootbox,
        LootboxesType.WorkshopLootbox => openWorkshopLootbox,
        _ => null,
    };

    /// <summary>What the lessons of the park hand out is not the player's doing.</summary>
    private void CheckOutsideParkLessons(TaskTypesBP kind, double amount = 1)
    {
        // Progress made in either of these two steps is dropped, not kept for later.
        if (_tutorial.CurrentStep is TutorialStep.ParkEnter or TutorialStep.ParkManagers) Log.EmptyTraceLog("inTutor");
        else pass.CheckTask(kind, amount);
    }
}
