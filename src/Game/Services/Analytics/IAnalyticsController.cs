namespace Velmora.Game;

/// <summary>Reports what happens in the game. No report fails, and none is waited for.</summary>
public interface IAnalyticsController
{
    /// <summary>Since the very first start; 0 before it.</summary>
    long SecondsFromStart { get; }

    int SessionNumber { get; }

    // ---------- the run and the progress ----------

    /// <summary>Called first at every launch, before any report.</summary>
    void Initialize();

    void OnGameLaunch();

    /// <summary>The first launch ever, or the first after a prestige.</summary>
    void OnFirstOpen(bool isOnPrestige);

    void OnNewSession();

    /// <summary>Tells which tier all further reports belong to; here and below, sendEvent says that the player has just got there.</summary>
    void OnPrestige(int prestige, bool sendEvent);

    void OnFieldPurchase(int field, bool sendEvent);

    void OnManufacturePurchase(int item, string objectId, bool sendEvent);

    void OnManufacturerUpgrade(string id, int level, int optimizationLevel);

    /// <summary>The last machine of the last line can grow no further.</summary>
    void OnTemperingMaxLevel();

    void OnWorkshopStageBuilt(int stage, bool sendEvent);

    void OnParkUnlock();

    void SetCurrentLocationParameter(GameLocation location);

    void SetCurrentLocationParameter(CityEventType eventLocation);

    void OnTutorialStepStart(string name);

    void OnTutorialStepEnd(string name);

    // ---------- adverts ----------

    /// <summary>"-" for an advert that is shown; "coupon" or "vip" for one that is skipped.</summary>
    void OnAdAction(AdInfo? info, string isSkip);

    void OnInterstitialAdAction(AdInfo? info);

    /// <summary>Decides by where the player came from; without a rule for that, the flag stays as it is.</summary>
    void GetInterstitialsIsEnabledForAttribution(ref bool interstitialsEnabledForAttribution);

    /// <summary>The count is that of all adverts so far, this one included.</summary>
    void AnyAdShown(int count);

    void RewardedAdShown(int count);

    void OnVIPCampaignChanged(bool active);

    // ---------- purchases ----------

    /// <summary>A purchase for real money. The last two numbers are -1 for offers of other kinds.</summary>
    void OnPurchase(
        ShopOfferData offerData, string id, float price, string currencyCode, PurchaseInfo orderData, int weekOfferVariation, int cascadeOfferNum);

    void OnPurchaseGet(string id, string orderId, IEnumerable<string> rewards);

    void OnFirstPurchase();

    /// <summary>The listener hears what every purchase has earned, in US dollars.</summary>
    void SubscribeToSendRevenue(Action<double> listener);

    // ---------- currencies and resources ----------

    /// <summary>Here and below, actionBy is what the player gave for it.</summary>
    void OnGoldAction(GoldAction action, string actionGroup, string actionName, string objectName, int count, string actionBy = "");

    void OnParkCreditsAction(GoldAction action, string actionGroup, string actionName, string objectName, int count);

    /// <summary>Here and below, the direction is "get" or "spent".</summary>
    void OnManagerPoints(string getSpent, string actionGroup, string actionName, string objectName, int leadToken, string actionBy);

    void OnPrestigeMedals(string getSpent, string actionGroup, string actionName, string objectName, int amount);

    void OnMiniGameTickets(string getOrSpent, string actionGroup, string actionName, string source, int count);

    /// <summary>Only one material is told: the first of which there is any.</summary>
    void OnBuildingMaterial(bool isGet, string actionGroup, string actionName, string objectName, int material1Amount, int material2Amount);

    void OnCouponGet(string by, string objectName, int count);

    void OnLootboxAction(string actionGroup, string actionName, string objectName, string name, int count, string actionBy);

    // ---------- features ----------

    void OnPigBankBought(bool withUpgrade, int index, int level, int capacity);

    void OnPigBankStateChanged(bool started, int index, int level, int capacity);

    void OnParkTradePostAction(string tradePostName, int level);

    void OnRecipeAction(string recipeId, int level);

    void OnManagerAction(string managerId, string analyticsId, int level);

    void OnSpecialDeliveryLevelUp(int level);

    void OnBPRewardChangeState(string rank, string status);

    void OnTreeAction(string treeID, int treeLevel);

    void OnWeekOfferStart(int variation);

    void OnWeekOfferFinish(int variation, int rewardNum);

    /// <summary>The id is the name of the event, such as "starter action".</summary>
    void OnCascadeOfferStart(string offerId);

    void OnCascadeOfferRewardClaim(string offerId, int rewardNum);

    void OnWarehouseOrderDone(string orderType);

    void OnWorkshopOrderStartOrFinish(bool isStart, string blueprintId, string type, int builtAmount, int stageNumber);

    /// <summary>The level is told only with "module" and "levelup".</summary>
    void OnOfficeModuleAction(string actionGroup, string actionName, string source, string itemID, int moduleLevel);

    void OnDiceGameMoveCollect(string actionGroup, string actionName, string objectName, int roll);

    void OnFactoryTask(string taskNumber);

    void OnDailyTaskComplete(string id);

    void OnTimeSkipUse(string type);

    void OnDailyTasksWeekRewardGet(string rewardNum, int weekPointsRequired, int cycleCount);

    void OnMiniGameAction(string startOrCollect, string by, string rewardId);

    // ---------- city events ----------

    void OnEventStart(CityEventType eventType, int eventNum);

    void OnEventFinish(CityEventType eventType, int eventNum, int goalNumber, int rating, double softCollected);

    void OnEventRewardClaim(CityEventType eventType, int eventNum, int goalNumber, int rating, double softCollected);

    void OnEventGoalReached(CityEventType eventType, int eventNum, int startDay, int unlockedGoal);

    void OnEventTaskCompletion(CityEventType eventType, int eventNum, int startDay, int taskId);
}
