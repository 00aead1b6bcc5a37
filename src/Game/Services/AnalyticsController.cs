using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Reports what happens in the game.</summary>
[Pending]
public sealed class AnalyticsController : IInit, ILateInit, ISessionInit, IDatabaseUser, IAnalyticsController
{
    /// <summary>The events that the maker hears of: the token of each, and whether it is sent only once.</summary>
    public static IReadOnlyDictionary<string, (string Token, bool Once)> AdjustTokens { get; } = new Dictionary<string, (string, bool)>
    {
        ["loading"] = ("ld7k2q", false),
        ["loading first"] = ("lf3x9m", false),
        ["bundles upload"] = ("bu6t4w", false),
    };

    static AnalyticsController() => Host.AddReset(nameof(AnalyticsController), static () => (Network, Campaign) = ("", ""));

    /// <summary>Where the player came from; empty until that is known.</summary>
    public static string Network { get; set; } = "";

    /// <inheritdoc cref="Network"/>
    public static string Campaign { get; set; } = "";

    /// <summary>Forgets what was added to every event.</summary>
    public static void ForceFlushSessionCallbackParams() { }

    /// <summary>Tells how far the start is, and how many seconds the player has been waiting.</summary>
    public static void ReportLoading(bool isFirst, string stage, int seconds)
    {
        var sent = new AttributionEvent(AdjustTokens[isFirst ? "loading first" : "loading"].Token) { ["stage"] = stage, ["time"] = $"{seconds}" };
        Platform.Attribution.Track(sent);
        EventLog(sent);
    }

    /// <summary>Writes an event to the journal.</summary>
    public static void EventLog(AttributionEvent sent)
    {
        string name = AdjustTokens.First(known => known.Value.Token == sent.Token).Key;
        Log.EmptyTraceLog($"Attribution: {name} ({sent.Token}){string.Concat(sent.Select(static part => $"\n  {part.Key} = {part.Value}"))}", JournalLevel.Error);
    }

    public void Init() { }

    public void LateInit() { }

    public void SessionInit() { }

    public void AcquireDatabase(IDataBase db) { }

    public void Initialize() { }

    public void OnGameLaunch() { }

    public void OnFirstOpen(bool isOnPrestige) { }

    public void OnNewSession() { }

    public void OnGoldAction(GoldAction action, string actionGroup, string actionName, string objectName, int amount, string by = "") { }

    public void OnManagerPoints(string action, string actionGroup, string actionName, string objectName, int amount, string by) { }

    public void OnPrestigeMedals(string action, string actionGroup, string actionName, string objectName, int amount) { }

    public void OnParkCreditsAction(GoldAction action, string actionGroup, string actionName, string objectName, int amount) { }

    public void OnMiniGameTickets(string action, string actionGroup, string actionName, string by, int count) { }

    public void OnLootboxAction(string actionGroup, string actionName, string objectName, string name, int count, string actionBy) { }

    public void OnPrestige(int prestige, bool sendEvent) { }

    public void OnFieldPurchase(int number, bool sendEvent) { }

    public void OnManufacturePurchase(int item, string objectId, bool sendEvent) { }

    public void OnManufacturerUpgrade(string id, int level, int optimizationLevel) { }

    public void OnTemperingMaxLevel() { }

    public void OnManagerAction(string id, string analyticsId, int level) { }
}
