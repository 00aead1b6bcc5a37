using Velmora.Game;

namespace Velmora.Desktop;

/// <summary>Shows each reminder when its time has come, also while the window is minimised. They end with the program.</summary>
public sealed class DesktopNotifications : INotifications, IDisposable
{
    /// <summary>Timers take no notice of the machine's sleep or of a clock that is set, so the clock is read at least this often.</summary>
    private static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(15);

    private readonly List<Reminder> scheduled = [];
    private readonly INotices notices;
    private readonly TimeProvider time;
    private readonly ITimer timer;
    private readonly Lock turn = new();

    public DesktopNotifications(INotices notices, TimeProvider time)
    {
        this.notices = notices;
        this.time = time;
        timer = time.CreateTimer(_ => ShowDue(), null, Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
    }

    public void CancelScheduled()
    {
        lock (turn) scheduled.Clear();
    }

    public void CancelDisplayed() => notices.Clear();

    public void Schedule(Reminder reminder)
    {
        lock (turn) scheduled.Add(reminder);
        ShowDue();
    }

    public void Dispose() => timer.Dispose();

    private void ShowDue()
    {
        lock (turn)
        {
            var now = time.GetUtcNow().UtcDateTime;
            foreach (var due in scheduled.Where(reminder => reminder.FireTime <= now).OrderBy(static reminder => reminder.FireTime)) notices.Show(due);
            scheduled.RemoveAll(reminder => reminder.FireTime <= now);
            if (scheduled.Count == 0) return;
            var next = scheduled.Min(static reminder => reminder.FireTime) - now;
            timer.Change(next < LongestWait ? next : LongestWait, Timeout.InfiniteTimeSpan);
        }
    }
}
