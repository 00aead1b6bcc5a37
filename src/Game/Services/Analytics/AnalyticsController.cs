/*
 * Turns calls from the game into named attribution events and into session parameters, the values
 * that later events carry along. Most reports go through Send to EventSender, which drops an
 * event, queues it or tracks it; a purchase goes by its own way, and the loading report goes
 * straight to the platform. AcquireDatabase must run before the other lifecycle methods, because
 * it builds the history, the sender and the cheats that they use. Initialize makes this object the
 * one that the static entry points reach, and LateInit lets the queued events go.
 */
using System.Globalization;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Puts what happens in the game into the words of the reports. Some names of parameters end in a blank: the reports know them so.</summary>
public sealed class AnalyticsController : IAnalyticsController, IDatabaseUser, ISessionInit, IInit, ILateInit
{
    /// <summary>The number of the last machine of the last line.</summary>
    private const int LastItem = 11;

    /// <summary>Milliseconds after the start of a scene for which events wait, so that they carry all session parameters.</summary>
    private const int SettlingTime = 500;

    /// <summary>
    /// Set by Initialize and cleared by the host's reset. While it is null, skipped adverts and
    /// world impressions are dropped without an error.
    /// </summary>
    private static AnalyticsController? _instance;

    /// <summary>
    /// AcquireDatabase passes some of these on to EventSender, so they must be injected before it
    /// is called.
    /// </summary>
    [Inject] private IPrestige _prestige = null!;
    [Inject] private IGetBuilding _buildings = null!;
    [Inject] private ICurrentLocation _location = null!;
    [Inject] private IBlockedAdjustTokens _blockedTokens = null!;
    [Inject] private IPayer _payer = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IAddCheatTab _addCheatTab = null!;
    [Inject] private IUpdateSubscription _updates = null!;

    private readonly RevenueReporter _revenue = new();
    /// <summary>
    /// Null until AcquireDatabase has run, in spite of the declared type; so are the sender and the
    /// cheats. Reporting earlier than that throws.
    /// </summary>
    private PlayHistory _history = null!;
    private EventSender _sender = null!;
    private AnalyticsCheats _cheats = null!;

    /// <summary>
    /// Static values outlive a controller, so the reset has to empty them, or the next start would
    /// begin with the old instance and the old origin of the player.
    /// </summary>
    static AnalyticsController() => Host.AddReset(nameof(AnalyticsController), static () =>
    {
        _instance = null;
        Network = Campaign = "";
    });

    /// <summary>The events that the maker hears of, by name: the token of each, and whether it is sent only once.</summary>
    public static IReadOnlyDictionary<string, (string Token, bool Once)> AdjustTokens => AttributionEvents.Table;

    /// <summary>Where the player came from; empty until that is known.</summary>
    public static string Network { get; set; } = "";

    /// <inheritdoc cref="Network"/>
    public static string Campaign { get; set; } = "";

    /// <summary>
    /// Zero when no first start has been noted, so zero does not prove that the game has just
    /// begun.
    /// </summary>
    public long SecondsFromStart => _history.FirstStart?.SecondsUntil(GameTime.Now) ?? 0;

    public int SessionNumber => _history.SessionNumber;

    /// <summary>Every later event carries this value.</summary>
    public static void SetAdjustSessionCallbackParam(string name, string value)
    {
        // The old value is taken out before the new one goes in. The journal's copy has to change
        // along with the service, because EventJournal prints that copy under each event.
        Platform.Attribution.RemoveSessionParameter(name);
        Platform.Attribution.AddSessionParameter(name, value);
        EventJournal.SessionParameters[name] = value;
    }

    /// <summary>The journal forgets what was added to every event; the service has its own list.</summary>
    public static void ForceFlushSessionCallbackParams() => EventJournal.SessionParameters.Clear();

    /// <summary>Writes an event to the journal.</summary>
    public static void EventLog(AttributionEvent sent) => EventJournal.Write(sent);

    /// <summary>Tells how far the start is, and how many seconds the player has been waiting.</summary>
    public static void ReportLoading(bool isFirst, string stage, int seconds)
    {
        // Built and tracked without EventSender, so this works before a controller exists: no gate
        // is asked, nothing waits, and the event is not noted as sent. Both names are in the
        // table; one missing there would make the lookup throw.
        var sent = new AttributionEvent(AdjustTokens[isFirst ? "loading first" : "loading"].Token) { ["stage"] = stage, ["time"] = $"{seconds}" };
        Platform.Attribution.Track(sent);
        EventLog(sent);
    }

    public static void SkipRewardedAd(AdInfo adInfo, string skipType) => _instance?.OnAdAction(adInfo, skipType);

    public void AcquireDatabase(IDataBase db)
    {
        // The sender and the cheats get the same history, so a number changed by a tester counts
        // at the sender's gates with the next event.
        _history = new PlayHistory(db);
        _sender = new EventSender(_history, _blockedTokens, _payer, _cityEvents);
        _cheats = new AnalyticsCheats(_history);
    }

    /// <summary>
    /// Minutes grow without any call from the game, so their label is refreshed by a timer, while
    /// the session label is rewritten when its number changes.
    /// </summary>
    public void Init() => _updates.Every(1, _cheats.ShowMinutes);

    /// <summary>
    /// The caller gets control back at the await. Until the delay is over, events pass their gates
    /// at once but then wait in the sender's queue; after ReleaseDelayed they are tracked directly.
    /// </summary>
    public async void LateInit()
    {
        await Host.Delay(SettlingTime);
        _sender.ReleaseDelayed();
    }

    public void SessionInit()
    {
        // Games from before it was noted have no first start.
        if (SessionNumber > 0) _history.FirstStart ??= GameTime.Now;
        // Counted up only after the check above, which needs the number of earlier sessions. With
        // 0 the first start is left to OnFirstOpen; with 4 and no first start, the present time is
        // noted and the number becomes 5.
        _history.SessionNumber++;
        _cheats.ShowSessionNumber();
    }

    // ---------- the run and the progress ----------

    public void Initialize()
    {
        // From here on the static entry points reach this controller instead of an earlier one.
        _instance = this;
        _addCheatTab.RegisterTab(_cheats.Tab);
        string name = RemoteConfigInstance.ExperimentNameInRC;
        string group = RemoteConfigInstance.ExperimentGroupInRC;
        SetAdjustSessionCallbackParam("ab_name", name);
        SetAdjustSessionCallbackParam("ab_group", group);
        // Joins both values, so the experiment "x" with the group "b" gives "x_b".
        SetAdjustSessionCallbackParam("ab_cfg", $"{name}_{group}");
        // In an event city the ordinary location would be the wrong value; the overload that takes
        // a CityEventType writes the same parameter.
        if (!_cityEvents.InEventCity) SetCurrentLocationParameter(_location.CurrentLocation);
        _cheats.ShowSessionNumber();
        // Removing before adding keeps a single subscription however often Initialize runs. This
        // works across controllers too, because the handler is static and so counts as the same
        // one.
        Platform.WorldAdverts.Impression -= OnImpression;
        Platform.WorldAdverts.Impression += OnImpression;
    }

    /// <summary>
    /// Only restores the parameter from what is built already; no event is sent.
    /// </summary>
    public void OnGameLaunch() => SetSessionNumber("item_num", _buildings.MaxBuiltItem());

    /// <summary>
    /// Reports the starting state as if each part had just been reached: the tier, field 1 and
    /// machine 1. After a prestige the first start is left alone, and otherwise it is filled only
    /// when missing, so that the time played is not counted anew.
    /// </summary>
    public void OnFirstOpen(bool isOnPrestige)
    {
        OnPrestige(_prestige.CurrentTier, sendEvent: true);
        OnFieldPurchase(1, sendEvent: true);
        if (!isOnPrestige) _history.FirstStart ??= GameTime.Now;
        OnManufacturePurchase(1, "syrup1", sendEvent: true);
    }

    public void OnNewSession() { }

    /// <summary>
    /// The parameter is set even when no event is wanted, and before sending, so the event already
    /// carries the new tier. Tiers 2 to 15 have a milestone besides: tier 2 sends "prestige" and
    /// then "modern factory". The milestone goes out once only, and the sender holds it back from a
    /// player who never paid and has 15 minutes or less.
    /// </summary>
    public void OnPrestige(int prestige, bool sendEvent)
    {
        SetSessionNumber("prestige_num", prestige);
        if (!sendEvent) return;
        Send("prestige");
        if (AttributionEvents.PrestigeAdjustNames.TryGetValue(prestige, out string? milestone)) Send(milestone);
    }

    public void OnFieldPurchase(int field, bool sendEvent)
    {
        SetSessionNumber("field_num", field);
        if (sendEvent) Send("field");
    }

    public void OnManufacturePurchase(int item, string objectId, bool sendEvent)
    {
        SetSessionNumber("item_num", item);
        if (!sendEvent) return;
        Send("item", ("object_id", objectId));
        // Machine 11 sends a second event besides "item". The sender drops that one in event
        // cities and once it has been noted as sent.
        if (item == LastItem) Send(AttributionEvents.LastMachineBuilt);
    }

    public void OnManufacturerUpgrade(string id, int level, int optimizationLevel) =>
        Send("item upgrade", ("item", id), ("income level", level), ("production level", optimizationLevel));

    public void OnTemperingMaxLevel() => Send(AttributionEvents.LastMachineAtMaxLevel);

    public void OnWorkshopStageBuilt(int stage, bool sendEvent)
    {
        SetSessionNumber("workshop_num", stage);
        if (sendEvent) Send("workshop");
    }

    public void OnParkUnlock() => Send("park unlock");

    /// <summary>
    /// Shares the key "location" with the overload below, so whichever is called last decides what
    /// later events carry.
    /// </summary>
    public void SetCurrentLocationParameter(GameLocation location) => SetAdjustSessionCallbackParam("location", Lower(location));

    public void SetCurrentLocationParameter(CityEventType eventLocation) => SetAdjustSessionCallbackParam("location", Lower(eventLocation));

    public void OnTutorialStepStart(string name) => Send("tutorial", ("status", "start"), ("stage", name));

    public void OnTutorialStepEnd(string name) => Send("tutorial", ("status", "complete"), ("stage", name));

    // ---------- adverts ----------

    public void OnAdAction(AdInfo? info, string isSkip)
    {
        if (info is null) return;
        Send("advertisement", [("type", "rw"), .. Labels(info.ActionGroup, info.ActionName, info.ObjectName), ("is_skip", isSkip)]);
    }

    public void OnInterstitialAdAction(AdInfo? info)
    {
        if (info is null) return;
        Send("advertisement", ("type", "int"), ("action_group", info.ActionGroup), ("action_name", info.ActionName));
    }

    public void GetInterstitialsIsEnabledForAttribution(ref bool interstitialsEnabledForAttribution) =>
        InterstitialsAttribution.Decide(ref interstitialsEnabledForAttribution);

    /// <summary>
    /// The milestones depend on the number of adverts and on the minutes since the first start,
    /// which may be null. Each name returned still has to pass the sender's gates.
    /// </summary>
    public void AnyAdShown(int count) => SendAll(AdMilestones.ForAnyAd(count, _history.MinutesFromStart));

    public void RewardedAdShown(int count) => SendAll(AdMilestones.ForRewardedAd(count, _history.MinutesFromStart));

    public void OnVIPCampaignChanged(bool active) { }

    // ---------- purchases ----------

    public void OnPurchase(
        ShopOfferData offerData, string id, float price, string currencyCode, PurchaseInfo orderData, int weekOfferVariation, int cascadeOfferNum)
    {
        string type = PurchaseLabels.Type(offerData, _cityEvents, weekOfferVariation, cascadeOfferNum);
        // SendPurchase skips the gates and the queue, so a purchase made before LateInit has
        // finished is tracked at once. The revenue is the price times the share, and "type" is
        // left out when it is empty.
        _sender.SendPurchase(price * (float)RevenueReporter.Share, currencyCode,
            ("order_id", orderData.OrderId),
            ("order_name", id),
            ("action_group", PurchaseLabels.ActionGroup(offerData.AmountType)),
            ("action_name", CouponPackFamily.CheckVipTicketsBuy(PurchaseLabels.ActionName(offerData.AmountType))),
            ("object_name", offerData.ItemID),
            Optional("type", type));
        // Unlike the purchase itself, this takes the ordinary way: an empty name, or one missing
        // from the table, sends nothing.
        Send(PurchaseLabels.Milestone(offerData));
        // Gets the full price, not the part that was sent as revenue above.
        _revenue.ReportPurchase(price, currencyCode, orderData.OrderId, id);
        SendAll(AdMilestones.ForPayment(_history.MinutesFromStart));
    }

    /// <summary>
    /// The rewards become one text parted by commas, such as "a,b"; an empty list gives an empty
    /// text, which is still sent.
    /// </summary>
    public void OnPurchaseGet(string id, string orderId, IEnumerable<string> rewards) =>
        Send("purchase get", ("order_id", orderId), ("order_name", id), ("reward", string.Join(',', rewards)));

    public void OnFirstPurchase() => Send("payers");

    public void SubscribeToSendRevenue(Action<double> listener) => _revenue.Purchased.Add(listener);

    // ---------- currencies and resources ----------

    public void OnGoldAction(GoldAction action, string actionGroup, string actionName, string objectName, int count, string actionBy = "") =>
        Send("hard", [("get_spent", Lower(action)), .. Labels(actionGroup, actionName, objectName), ("hard", count), Optional("by", actionBy)]);

    public void OnParkCreditsAction(GoldAction action, string actionGroup, string actionName, string objectName, int count) =>
        Send("credits", [("get_spent", Lower(action)), .. Labels(actionGroup, actionName, objectName), ("credits", count)]);

    public void OnManagerPoints(string getSpent, string actionGroup, string actionName, string objectName, int leadToken, string actionBy)
    {
        // Amounts of zero or less make no event, so callers need not check.
        if (leadToken < 1) return;
        Send("lead token", ("get_spent", getSpent), ("action_group", actionGroup), ("action_name", actionName),
            Optional("object_name", objectName), ("lead token", leadToken), Optional("by", actionBy));
    }

    public void OnPrestigeMedals(string getSpent, string actionGroup, string actionName, string objectName, int amount) =>
        Send("medal prestige", [("get_spent", getSpent), .. Labels(actionGroup, actionName, objectName), ("medal prestige", amount)]);

    public void OnMiniGameTickets(string getOrSpent, string actionGroup, string actionName, string source, int count) =>
        Send("mini-game ticket", ("get_spent", getOrSpent), ("action_group", actionGroup),
            ("action_name", actionName), ("by", source), ("ticket", count));

    /// <summary>
    /// Reports one material at most, and the first goes before the second: amounts 5 and 3 give
    /// "material1" with 5, while 0 and 3 give "material2" with 3. When both are below 1, the event
    /// goes without "res_name" and "res".
    /// </summary>
    public void OnBuildingMaterial(bool isGet, string actionGroup, string actionName, string objectName, int material1Amount, int material2Amount)
    {
        (string, object?)[] material = material1Amount >= 1 ? [("res_name", "material1"), ("res", material1Amount)]
            : material2Amount >= 1 ? [("res_name", "material2"), ("res", material2Amount)]
            : [];
        Send("building material", [("get_spent", isGet ? "get" : "spent"), .. Labels(actionGroup, actionName, objectName), .. material]);
    }

    public void OnCouponGet(string by, string objectName, int count) =>
        Send("coupon", ("by", by), ("object_name", objectName), ("coupon", count));

    public void OnLootboxAction(string actionGroup, string actionName, string objectName, string name, int count, string actionBy) =>
        Send("lootbox", [("get_spent", "get"), .. Labels(actionGroup, actionName, objectName),
            ("lootbox name", name), ("lootbox", count), Optional("by", actionBy)]);

    // ---------- features ----------

    public void OnPigBankBought(bool withUpgrade, int index, int level, int capacity) =>
        SendPigBank(withUpgrade ? "upgrade" : "open", index, level, capacity);

    public void OnPigBankStateChanged(bool started, int index, int level, int capacity) =>
        SendPigBank(started ? "start" : "burned", index, level, capacity);

    public void OnParkTradePostAction(string tradePostName, int level) =>
        Send("park trade post", ("trade_post ", tradePostName), ("level", level));

    public void OnRecipeAction(string recipeId, int level) => Send("recipe", ("recipe ", recipeId), ("level", level));

    public void OnManagerAction(string managerId, string analyticsId, int level) =>
        Send("manager", ("manager ", managerId), ("level", level), ("type", analyticsId));

    public void OnSpecialDeliveryLevelUp(int level) => Send("special delivery", ("level", level));

    public void OnBPRewardChangeState(string rank, string status) => Send("battlepass", ("rank ", rank), ("status", status));

    public void OnTreeAction(string treeID, int treeLevel) => Send("tree", ("tree", treeID), ("level", treeLevel));

    public void OnWeekOfferStart(int variation) => Send("week action", ("status", "start"), ("variation", variation));

    public void OnWeekOfferFinish(int variation, int rewardNum) =>
        Send("week action", ("status", "finish"), ("variation", variation), ("reward_num", rewardNum));

    /// <summary>
    /// The offer's id is itself the name of the event, so an offer whose id is not in the table of
    /// AttributionEvents is dropped without a word.
    /// </summary>
    public void OnCascadeOfferStart(string offerId) => Send(offerId, ("status", "start"));

    public void OnCascadeOfferRewardClaim(string offerId, int rewardNum) => Send(offerId, ("status", "reward"), ("reward_num", rewardNum));

    public void OnWarehouseOrderDone(string orderType) => Send("warehouse order", ("type", orderType));

    public void OnWorkshopOrderStartOrFinish(bool isStart, string blueprintId, string type, int builtAmount, int stageNumber) =>
        Send("workshop order", ("status", isStart ? "start" : "finish"), ("recipe_name", blueprintId), ("recipe_type", type),
            ("order_num", builtAmount), ("stage_num", stageNumber));

    public void OnOfficeModuleAction(string actionGroup, string actionName, string source, string itemID, int moduleLevel)
    {
        // The level is sent only for "module" with "levelup", in capitals or not. For other
        // actions it becomes null, and the sender leaves out parameters that are null.
        bool isLevelUp = string.Equals(actionGroup, "module", StringComparison.OrdinalIgnoreCase)
            && string.Equals(actionName, "levelup", StringComparison.OrdinalIgnoreCase);
        Send("boss module", ("action_group", actionGroup), ("action_name", actionName), ("by", source), ("name", itemID),
            ("level", isLevelUp ? moduleLevel : null));
    }

    public void OnDiceGameMoveCollect(string actionGroup, string actionName, string objectName, int roll) =>
        Send("dice", [.. Labels(actionGroup, actionName, objectName), ("roll", roll)]);

    public void OnFactoryTask(string taskNumber) => Send("task", ("reward_num", taskNumber));

    public void OnDailyTaskComplete(string id) => Send("daily task", ("prestige_task_num", id));

    public void OnTimeSkipUse(string type) => Send("skip timer", ("type", type));

    public void OnDailyTasksWeekRewardGet(string rewardNum, int weekPointsRequired, int cycleCount) =>
        Send("weekly reward", ("reward_num", rewardNum), ("week_point", weekPointsRequired), ("week_num", cycleCount));

    public void OnMiniGameAction(string startOrCollect, string by, string rewardId) =>
        Send("boss mini-game", ("status", startOrCollect), ("by", by), ("item_set", rewardId));

    // ---------- city events ----------

    public void OnEventStart(CityEventType eventType, int eventNum) =>
        Send(AttributionEvents.NameOf(eventType), ("event_num", eventNum), ("status", "start"));

    /// <summary>
    /// Differs from OnEventRewardClaim only in the status; both report under the name of the event
    /// city.
    /// </summary>
    public void OnEventFinish(CityEventType eventType, int eventNum, int goalNumber, int rating, double softCollected) =>
        SendEventResult("finish", eventType, eventNum, goalNumber, rating, softCollected);

    public void OnEventRewardClaim(CityEventType eventType, int eventNum, int goalNumber, int rating, double softCollected) =>
        SendEventResult("collect", eventType, eventNum, goalNumber, rating, softCollected);

    public void OnEventGoalReached(CityEventType eventType, int eventNum, int startDay, int unlockedGoal) =>
        SendEventProgress("event goal", eventType, eventNum, startDay, unlockedGoal);

    public void OnEventTaskCompletion(CityEventType eventType, int eventNum, int startDay, int taskId) =>
        SendEventProgress("event task", eventType, eventNum, startDay, taskId);

    // ---------- what several reports share ----------

    private static (string, object?)[] Labels(string actionGroup, string actionName, string objectName) =>
        [("action_group", actionGroup), ("action_name", actionName), ("object_name", objectName)];

    /// <summary>A parameter that is left out when it is empty.</summary>
    private static (string, object?) Optional(string name, string? value) => (name, string.IsNullOrEmpty(value) ? null : value);

    private static string Lower(Enum value) => value.ToString().ToLowerInvariant();

    /// <summary>
    /// Sets a session parameter that holds a number, under the name given. It does not touch the
    /// count of sessions in the history.
    /// </summary>
    private static void SetSessionNumber(string name, int value) => SetAdjustSessionCallbackParam(name, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>
    /// The common way out for instance reports. The sender drops a name that is unknown, ignored in
    /// event cities, already sent when it may go only once, or too early for a player who never
    /// paid.
    /// </summary>
    private void Send(string name, params ReadOnlySpan<(string, object?)> parameters) => _sender.SendAdjustEvent(name, parameters);

    private void SendAll(IEnumerable<string> names)
    {
        foreach (string name in names) Send(name);
    }

    private void SendPigBank(string status, int index, int level, int capacity) =>
        Send("pig bank", ("status", status), ("num", index), ("level", level), ("capacity", capacity));

    /// <summary>
    /// The collected amount can be huge, so it is written with an exponent: 1234.5 becomes
    /// "1.234500E+003".
    /// </summary>
    private void SendEventResult(string status, CityEventType eventType, int eventNum, int goalNumber, int rating, double softCollected) =>
        Send(AttributionEvents.NameOf(eventType), ("event_num", eventNum), ("status", status), ("goal_num", goalNumber), ("rating_num", rating),
            ("rating_farm", softCollected.ToString("E", CultureInfo.InvariantCulture)));

    /// <summary>
    /// Here the event city is a parameter, because goals and tasks have event names of their own;
    /// "reward_num" holds the goal or the task.
    /// </summary>
    private void SendEventProgress(string name, CityEventType eventType, int eventNum, int startDay, int number) =>
        Send(name, ("event_name", AttributionEvents.NameOf(eventType)), ("event_num", eventNum), ("start_day", startDay), ("reward_num", number));

    /// <summary>Only the controller of the present scene reports it.</summary>
    private static void OnImpression(WorldImpression impression) => _instance?._revenue.ReportImpression(impression, _instance._sender);
}
