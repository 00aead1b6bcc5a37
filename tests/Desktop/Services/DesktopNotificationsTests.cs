/*
 * Runs DesktopNotifications against a clock moved by hand and a tray that is only a list. Start
 * joins the two; the tests schedule reminders, let hours pass and compare the texts on show.
 * ManualTime keeps elapsed time and the clock's setting apart: GetUtcNow gives their sum, while
 * alarms follow elapsed time alone.
 */
using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class DesktopNotificationsTests
{
    private readonly ManualTime _time = new();
    private readonly List<string> _shown = [];

    [Fact]
    public void Each_reminder_is_shown_when_its_time_has_come()
    {
        using var reminders = Start();
        reminders.Schedule(In(hours: 3, "late"));
        reminders.Schedule(In(hours: 1, "early"));
        _time.Pass(hours: 2);
        Assert.Equal(["early"], _shown);
        reminders.Schedule(In(hours: 9, "taken back"));
        // Brings the clock from 14:00 to 16:00, past the late one at 15:00. The one taken back is
        // due at 23:00, within the nine hours that pass after the cancelling.
        _time.Pass(hours: 2);
        reminders.CancelScheduled();
        _time.Pass(hours: 9);
        Assert.Equal(["early", "late"], _shown);
    }

    [Fact]
    public void A_clock_that_is_set_forward_brings_what_has_become_due_and_returning_clears_it()
    {
        using var reminders = Start();
        reminders.Schedule(In(hours: 24, "tomorrow"));
        _time.SetForward(hours: 24);
        // Only one hour passes for the timers, though the reminder was 24 away, so a single timer
        // set for the whole wait would not pass.
        _time.Pass(hours: 1);
        Assert.Equal(["tomorrow"], _shown);
        reminders.CancelDisplayed();
        Assert.Empty(_shown);
    }

    private DesktopNotifications Start() => new(new Tray(_shown), _time);

    private Reminder In(int hours, string text) => new("Velmora", text, _time.GetUtcNow().UtcDateTime.AddHours(hours));

    private sealed class Tray(List<string> shown) : INotices
    {
        public void Show(Reminder reminder) => shown.Add(reminder.Text);

        public void Clear() => shown.Clear();
    }

    private sealed class ManualTime : TimeProvider
    {
        private readonly List<Alarm> _alarms = [];
        private TimeSpan _setForward;
        private DateTimeOffset _now = new(2026, 3, 2, 12, 0, 0, TimeSpan.Zero);

        public override DateTimeOffset GetUtcNow() => _now + _setForward;

        /// <summary>Timers take no notice of it.</summary>
        public void SetForward(int hours) => _setForward += TimeSpan.FromHours(hours);

        public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
        {
            // An alarm begins unarmed whatever dueTime says, and rings only after Change has set
            // it.
            _alarms.Add(new Alarm(this, callback));
            return _alarms[^1];
        }

        public void Pass(int hours)
        {
            _now = _now.AddHours(hours);
            foreach (var alarm in _alarms) alarm.Ring();
        }

        private sealed class Alarm(ManualTime time, TimerCallback callback) : ITimer
        {
            private DateTimeOffset? _due;

            public void Ring()
            {
                // Comparing with null gives false, so an unarmed alarm gets past here and is
                // stopped by rings. The time is cleared before the callback, because the callback
                // may set the next one through Change.
                if (_due > time._now) return;
                bool rings = _due is not null;
                _due = null;
                if (rings) callback(null);
            }

            public bool Change(TimeSpan dueTime, TimeSpan period)
            {
                // Timeout.InfiniteTimeSpan is below zero and disarms. The period is not used, so
                // one Change gives one ring at most.
                _due = dueTime < TimeSpan.Zero ? null : time._now + dueTime;
                return true;
            }

            public void Dispose() => _due = null;

            public ValueTask DisposeAsync() => default;
        }
    }
}
