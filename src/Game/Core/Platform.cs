using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The services that the game finds outside itself. The program names them at its start; until then each has a stand-in.</summary>
public static class Platform
{
    static Platform()
    {
        Host.AddReset(nameof(Platform), UseStandIns);
        UseStandIns();
    }

    public static IDevice Device { get; set; } = null!;

    public static INetwork Network { get; set; } = null!;

    /// <summary>Asked in this order. While none answers, the device's own clock does.</summary>
    public static IReadOnlyList<TimeServer> TimeServers { get; set; } = null!;

    public static ICrashReporting CrashReporting { get; set; } = null!;

    public static IGamesServices GamesServices { get; set; } = null!;

    public static IAttribution Attribution { get; set; } = null!;

    public static IAdMediation AdMediation { get; set; } = null!;

    public static IAnalytics Analytics { get; set; } = null!;

    public static IConsent Consent { get; set; } = null!;

    public static IRemoteConfiguration RemoteConfiguration { get; set; } = null!;

    public static INotifications Notifications { get; set; } = null!;

    public static IWorldAdverts WorldAdverts { get; set; } = null!;

    public static ISocialNetwork SocialNetwork { get; set; } = null!;

    public static IReviews Reviews { get; set; } = null!;

    public static ServiceKeys Keys { get; set; } = null!;

    /// <summary>Every request to the network goes this way.</summary>
    public static HttpMessageHandler Web { get; set; } = null!;

    /// <summary>
    /// What a stand-in awaits before it answers, as no real service answers within the frame of the question. Tests have it take longer.
    /// </summary>
    public static Func<Task> Distance { get; set; } = null!;

    /// <summary>Testers get the debug menu, and nothing they do is counted.</summary>
    public static bool IsSandbox { get; set; }

    /// <summary>The page about the player's data, if there is one.</summary>
    public static Uri? PrivacyPolicy { get; set; }

    private static void UseStandIns()
    {
        Keys = new ServiceKeys();
        Device = new LocalDevice();
        Network = new LocalNetwork();
        TimeServers = [new DeviceTimeServer()];
        CrashReporting = new LocalCrashReporting();
        GamesServices = new LocalGamesServices();
        Attribution = new LocalAttribution();
        AdMediation = new LocalAdMediation();
        Analytics = new LocalAnalytics();
        Consent = new LocalConsent();
        RemoteConfiguration = new LocalRemoteConfiguration();
        Notifications = new LocalNotifications();
        var silent = new SilentServices();
        (WorldAdverts, SocialNetwork, Reviews) = (silent, silent, silent);
        Web = new ShippedContent(new Unreachable());
        Distance = Host.NextFrame;
        IsSandbox = false;
        PrivacyPolicy = null;
    }
}
