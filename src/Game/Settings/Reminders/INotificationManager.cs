namespace Velmora.Game;

/// <summary>Reminds players of the game while they are away.</summary>
public interface INotificationManager
{
    /// <summary>Takes all reminders back, and plans new ones when the player leaves.</summary>
    void RegisterNotifications(bool register);
}
