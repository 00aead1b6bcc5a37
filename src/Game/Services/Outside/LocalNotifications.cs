/*
 * Holds reminders in a list, in the order they were scheduled, and shows none of them.
 */
namespace Velmora.Game;

/// <summary>Keeps the reminders to itself.</summary>
public sealed class LocalNotifications : INotifications
{
    public List<Reminder> Scheduled { get; } = [];

    public void CancelScheduled() => Scheduled.Clear();

    public void CancelDisplayed() { }

    public void Schedule(Reminder reminder) => Scheduled.Add(reminder);
}
