namespace Velmora.Game;

/// <summary>Reminds players of the game while they are away.</summary>
[Pending]
public sealed class NotificationsManager : IInit, INotificationManager
{
    public void Init() { }

    public void RegisterNotifications(bool register) { }
}
