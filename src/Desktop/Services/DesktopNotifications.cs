using System.Text.Json;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Desktop;

/// <summary>
/// Keeps the reminders in a file and shows each when its time has come, also while the window is minimised. What became due while the
/// program did not run has missed its time.
/// </summary>
public sealed class DesktopNotifications : INotifications, IDisposable
{
    public const string FileName = "reminders.json";

    private readonly string path;
    private readonly Action<Reminder> show;
    private readonly TimeProvider time;
    private readonly ITimer timer;
    private readonly Lock turn = new();
    private List<Reminder> scheduled;

    public DesktopNotifications(string folder, Action<Reminder> show, TimeProvider time)
    {
        (path, this.show, this.time) = (Path.Combine(folder, FileName), show, time);
        scheduled = Read();
        timer = time.CreateTimer(_ => ShowDue(), null, Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
        lock (turn)
        {
            TakeDue();
            Wait();
        }
    }

    public void CancelScheduled() => Change(() => scheduled.Clear());

    /// <summary>Desktops take them away themselves.</summary>
    public void CancelDisplayed() { }

    public void Schedule(Reminder reminder) => Change(() => scheduled.Add(reminder));

    public void Dispose() => timer.Dispose();

    private List<Reminder> Read()
    {
        try
        {
            return File.Exists(path) ? JsonSerializer.Deserialize<List<Reminder>>(File.ReadAllBytes(path)) ?? [] : [];
        }
        catch (Exception error) when (error is JsonException or IOException)
        {
            Journal.Error($"The reminders in {path} are lost: {error.Message}");
            return [];
        }
    }

    private void ShowDue()
    {
        Reminder[] due = [];
        Change(() => due = TakeDue());
        foreach (var reminder in due) show(reminder);
    }

    private void Change(Action change)
    {
        lock (turn)
        {
            change();
            WholeFile.Try(() => WholeFile.Write(path, JsonSerializer.SerializeToUtf8Bytes(scheduled)));
            Wait();
        }
    }

    private Reminder[] TakeDue()
    {
        var now = time.GetUtcNow().UtcDateTime;
        Reminder[] due = [.. scheduled.Where(reminder => reminder.FireTime <= now)];
        scheduled = [.. scheduled.Except(due)];
        return due;
    }

    private void Wait()
    {
        var next = scheduled.Count == 0 ? Timeout.InfiniteTimeSpan : scheduled.Min(reminder => reminder.FireTime) - time.GetUtcNow().UtcDateTime;
        timer.Change(next < TimeSpan.Zero && scheduled.Count > 0 ? TimeSpan.Zero : next, Timeout.InfiniteTimeSpan);
    }
}
