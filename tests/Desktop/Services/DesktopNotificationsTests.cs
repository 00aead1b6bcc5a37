using Velmora.Game;

namespace Velmora.Desktop.Tests;

[Collection(nameof(WithEngine))]
public sealed class DesktopNotificationsTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("velmora-test-").FullName;
    private readonly ManualTime time = new();
    private readonly List<string> shown = [];

    public void Dispose() => Directory.Delete(folder, true);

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
    public void The_next_start_goes_on_with_what_is_still_to_come()
    {
        using (var before = Start())
        {
            before.Schedule(In(hours: 1, "missed"));
            before.Schedule(In(hours: 3, "kept"));
        }
        time.Pass(hours: 2);
        using var after = Start();
        time.Pass(hours: 2);
        Assert.Equal(["kept"], shown);
    }

    private DesktopNotifications Start() => new(folder, reminder => shown.Add(reminder.Text), time);

    private Reminder In(int hours, string text) => new("Velmora", text, time.GetUtcNow().UtcDateTime.AddHours(hours));

    private sealed class ManualTime : TimeProvider
    {
        private readonly List<Alarm> alarms = [];
        private DateTimeOffset now = new(2026, 3, 2, 12, 0, 0, TimeSpan.Zero);

        public override DateTimeOffset GetUtcNow() => now;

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
