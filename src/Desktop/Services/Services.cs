using Velmora.Game;

namespace Velmora.Desktop;

/// <summary>Hands the game the services of a desktop, as the player has set them. For all others their stand-ins remain.</summary>
internal static class Services
{
    public static void Start(string dataFolder)
    {
        var settings = ServiceSettings.Read(dataFolder);
        var events = new EventFile(dataFolder);
        Platform.Device = new DesktopDevice();
        Platform.TimeServers = settings.TimeServers;
        Platform.Keys = settings.Keys;
        Platform.Attribution = new LocalAttribution { Origin = settings.Attribution, Record = events };
        Platform.Analytics = new LocalAnalytics { Record = events };
        Platform.RemoteConfiguration = new LocalRemoteConfiguration { Values = settings.RemoteConfiguration };
        Platform.Notifications = new DesktopNotifications(new Notices(), new DeviceClock());
        Platform.Web = new ShippedContent(new SocketsHttpHandler());
        if (settings.ContentHost is { } host) FileDownloader.FilesServer = $"{host.TrimEnd('/')}/";
        Platform.IsSandbox = settings.Sandbox;
        Platform.PrivacyPolicy = settings.PrivacyPolicy;
    }
}
