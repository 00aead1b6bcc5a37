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

    /// <summary>Asked in this order. Without any, the device's own clock answers.</summary>
    public static IReadOnlyList<TimeServer> TimeServers { get; set; } = null!;

    public static ICrashReporting CrashReporting { get; set; } = null!;

    public static IGamesServices GamesServices { get; set; } = null!;

    public static IAttribution Attribution { get; set; } = null!;

    private static void UseStandIns()
    {
        GamesServices = new LocalGamesServices();
        Attribution = new LocalAttribution();
        CrashReporting = new LocalCrashReporting();
        Device = new LocalDevice();
        Network = new LocalNetwork();
        TimeServers = [];
    }
}
