namespace Velmora.Game;

/// <summary>Reminds players through their desktop, also while the window is minimised.</summary>
public interface INotifications
{
    /// <summary>Takes back all that are still to come.</summary>
    void CancelScheduled();

    /// <summary>Takes back all that the player has not looked at yet.</summary>
    void CancelDisplayed();

    void Schedule(Reminder reminder);
}

/// <param name="FireTime">By the device's own clock, in UTC.</param>
public sealed record Reminder(string Title, string Text, DateTime FireTime);
