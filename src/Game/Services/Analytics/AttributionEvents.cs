using System.Security.Cryptography;
using System.Text;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The events that the maker hears of, and what holds some of them back.</summary>
public static class AttributionEvents
{
    public const string LastMachineBuilt = "build tempering №3", LastMachineAtMaxLevel = "max lvl for tempering №3";

    /// <summary>The event that tells of reaching a tier.</summary>
    public static readonly IReadOnlyDictionary<int, string> PrestigeAdjustNames = new Dictionary<int, string>
    {
        [2] = "modern factory",
        [3] = "large factory",
        [4] = "berry factory",
        [5] = "large berry complex",
        [6] = "advanced berry factory",
        [7] = "syrup combine",
        [8] = "syrup technology plant",
        [9] = "capsule concern",
        [10] = "berry mega concern",
        [11] = "nanotechnological concern",
        [12] = "innovative plant",
        [13] = "new generation plant",
        [14] = "berry center",
        [15] = "nanotechnology center",
    };

    /// <summary>Event cities have such machines too, which do not count.</summary>
    internal static readonly IReadOnlyList<string> IgnoreInEvents = [LastMachineBuilt, LastMachineAtMaxLevel];

    /// <summary>A player who never paid must have played more sessions and more minutes than these, or the milestone is not believed.</summary>
    internal static readonly IReadOnlyDictionary<string, (int Sessions, int Minutes)> EventExtraCheck = new Dictionary<string, (int, int)>
    {
        ["modern factory"] = (0, 15),
        ["large factory"] = (0, 30),
        ["berry factory"] = (0, 60),
        ["large berry complex"] = (1, 90),
        ["advanced berry factory"] = (1, 120),
        ["syrup combine"] = (2, 720),
        ["syrup technology plant"] = (2, 720),
        ["capsule concern"] = (2, 720),
        ["berry mega concern"] = (2, 1440),
        ["nanotechnological concern"] = (3, 1440),
        [LastMachineBuilt] = (2, 720),
        [LastMachineAtMaxLevel] = (3, 1440),
        ["innovative plant"] = (3, 1440),
        ["new generation plant"] = (3, 1440),
        ["berry center"] = (3, 1440),
        ["nanotechnology center"] = (3, 1440),
    };

    private static readonly IReadOnlyList<string> Repeated =
    [
        "purchase", "advertisement", "tutorial", "hard", "lootbox", "pig bank", "prestige", "field", "item", "purchase get", "park trade post",
        "recipe", "manager", "credits", "special delivery", "workshop", "battlepass", "tree", "week action", "boss module", "starter action",
        "production action", "business action", "industrial action", "building material", "lead token", "warehouse order", "medal prestige",
        "workshop order", "dice", "payers", "coupon", "task", "item upgrade", "daily task", "mini-game ticket", "skip timer", "weekly reward",
        "boss mini-game", "ad_revenue_inworld", "event space", "event sky", "event asia", "event water", "loading", "loading first", "event goal",
        "event task", "bundles upload",
    ];

    private static readonly IReadOnlyList<string> OnceOnly =
    [
        "park unlock", .. PrestigeAdjustNames.Values, LastMachineBuilt, LastMachineAtMaxLevel, "berrycoins 900", "berrycoins 2600", "factory manager",
        .. AdMilestones.Names,
    ];

    private static Dictionary<string, (string Token, bool Once)>? _table;

    static AttributionEvents() => Host.AddReset(nameof(AttributionEvents), static () => _table = null);

    /// <summary>By name: the token of each event, and whether it is sent only once.</summary>
    public static IReadOnlyDictionary<string, (string Token, bool Once)> Table =>
        _table ??= Repeated.Concat(OnceOnly).ToDictionary(static name => name, static name => (TokenOf(name), OnceOnly.Contains(name)));

    public static string NameOf(CityEventType eventType) => $"event {eventType.LowerName()}";

    public static string NameOfToken(string token) => Table.FirstOrDefault(row => row.Value.Token == token).Key ?? "";

    /// <summary>An event that has no token in the settings gets one made of its name.</summary>
    private static string TokenOf(string name) =>
        Platform.Keys.EventTokens.GetValueOrDefault(name) ?? Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(name)), 0, 3);
}
