using Velmora.Game;

namespace Velmora.Desktop;

/// <summary>Shows each reminder when its time has come, also while the window is minimised. They end with the program.</summary>
public sealed class DesktopNotifications : INotifications, IDisposable
{
    /// <summary>Timers take no notice of the machine's sleep or of a clock that is set, so the clock is read at least this often.</summary>
    private static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(15);

    private readonly List<Reminder> _scheduled = [];
    private readonly INotices _notices;
    private readonly TimeProvider _time;
    private readonly ITimer _timer;
    private readonly Lock _turn = new();

    public DesktopNotifications(INotices notices, TimeProvider time)
    {
        _notices = notices;
        _time = time;
        _timer = time.CreateTimer(_ => ShowDue(), null, Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
    }

    public void CancelScheduled()
    {
        lock (_turn) _scheduled.Clear();
    }

    public void CancelDisplayed() => _notices.Clear();

    public void Schedule(Reminder reminder)
    {
        lock (_turn) _scheduled.Add(reminder);
        ShowDue();
    }

    public void Dispose() => _timer.Dispose();

    private void ShowDue()
    {
        lock (_turn)
        {
            var now = _time.GetUtcNow().UtcDateTime;
            var due = _scheduled.Where(reminder => reminder.FireTime <= now).OrderBy(static reminder => reminder.FireTime);
            foreach (var reminder in due) _notices.Show(reminder);
            _scheduled.RemoveAll(reminder => reminder.FireTime <= now);
            if (_scheduled.Count == 0) return;
            var next = _scheduled.Min(static reminder => reminder.FireTime) - now;
            _timer.Change(next < LongestWait ? next : LongestWait, Timeout.InfiniteTimeSpan);
        }
    }
}
