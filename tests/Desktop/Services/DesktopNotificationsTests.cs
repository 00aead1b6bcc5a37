using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class DesktopNotificationsTests
{
    private readonly ManualTime time = new();
    private readonly List<string> shown = [];

    [Fact]
    public void Each_reminder_is_shown_when_its_time_has_come()
    {
        using var reminders = Start();
        reminders.Schedule(In(hours: 3, "late"));
        reminders.Schedule(In(hours: 1, "early"));
        time.Pass(hours: 2);
        Assert.Equal(["early"], shown);
        reminders.Schedule(In(hours: 9, "taken back"));
        time.Pass(hours: 2);
        reminders.CancelScheduled();
        time.Pass(hours: 9);
        Assert.Equal(["early", "late"], shown);
    }

    [Fact]
    public void A_clock_that_is_set_forward_brings_what_has_become_due_and_returning_clears_it()
    {
        using var reminders = Start();
        reminders.Schedule(In(hours: 24, "tomorrow"));
        time.SetForward(hours: 24);
        time.Pass(hours: 1);
        Assert.Equal(["tomorrow"], shown);
        reminders.CancelDisplayed();
        Assert.Empty(shown);
    }

    private DesktopNotifications Start() => new(new Tray(shown), time);

    private Reminder In(int hours, string text) => new("Velmora", text, time.GetUtcNow().UtcDateTime.AddHours(hours));

    private sealed class Tray(List<string> shown) : INotices
    {
        public void Show(Reminder reminder) => shown.Add(reminder.Text);

        public void Clear() => shown.Clear();
    }

    private sealed class ManualTime : TimeProvider
    {
        private readonly List<Alarm> alarms = [];
        private TimeSpan setForward;
        private DateTimeOffset now = new(2026, 3, 2, 12, 0, 0, TimeSpan.Zero);

        public override DateTimeOffset GetUtcNow() => now + setForward;

        /// <summary>Timers take no notice of it.</summary>
        public void SetForward(int hours) => setForward += TimeSpan.FromHours(hours);

        public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
        {
            alarms.Add(new Alarm(this, callback));
            return alarms[^1];
        }

        public void Pass(int hours)
        {
            now = now.AddHours(hours);
            foreach (var alarm in alarms) alarm.Ring();
        }

        private sealed class Alarm(ManualTime time, TimerCallback callback) : ITimer
        {
            private DateTimeOffset? due;

            public void Ring()
            {
                if (due > time.now) return;
                bool rings = due is not null;
                due = null;
                if (rings) callback(null);
            }

            public bool Change(TimeSpan dueTime, TimeSpan period)
            {
                due = dueTime < TimeSpan.Zero ? null : time.now + dueTime;
                return true;
            }

            public void Dispose() => due = null;

            public ValueTask DisposeAsync() => default;
        }
    }
}
