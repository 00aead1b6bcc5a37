using System.ComponentModel;
using System.Diagnostics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Desktop;

/// <summary>
/// Shows reminders as the player's desktop does it, and takes them back. The scripts are fixed: texts reach them as arguments or through
/// the environment. The helpers run beside the game, one after the other.
/// </summary>
internal sealed class Notices : INotices
{
    private const string AppleScript = "on run told\ndisplay notification (item 2 of told) with title (item 1 of told)\nend run";

    /// <summary>Windows shows the notices only of programs that it knows, so they go under the name of its shell.</summary>
    private const string WindowsToasts = """
        $toasts = [Windows.UI.Notifications.ToastNotificationManager, Windows.UI.Notifications, ContentType = WindowsRuntime];
        $sender = '{1AC14E77-02E7-4E5D-B744-2EB1AE5198B7}\WindowsPowerShell\v1.0\powershell.exe';
        """;

    private const string WindowsShow = WindowsToasts + """
        $content = $toasts::GetTemplateContent('ToastText02');
        $lines = $content.GetElementsByTagName('text');
        $lines.Item(0).InnerText = $env:NOTICE_TITLE;
        $lines.Item(1).InnerText = $env:NOTICE_TEXT;
        $toast = [Windows.UI.Notifications.ToastNotification]::new($content);
        $toast.Group = 'velmoraChannel';
        $toasts::CreateToastNotifier($sender).Show($toast);
        """;

    private const string WindowsClear = WindowsToasts + "$toasts::History.RemoveGroup('velmoraChannel', $sender);";

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    private readonly Lock _turn = new();

    /// <summary>The numbers that the desktop has given to what it shows; 0 where it gives none.</summary>
    private readonly List<uint> _shown = [];
    private Task _last = Task.CompletedTask;

    public void Show(Reminder reminder) => Queue(() =>
    {
        if (Display(reminder) is { } answer) _shown.Add(uint.TryParse(answer, out uint number) ? number : 0);
        else Journal.Log($"This desktop shows no notices: {reminder.Title}");
    });

    /// <summary>A Mac lets no script do it.</summary>
    public void Clear() => Queue(() =>
    {
        if (OperatingSystem.IsWindows() && _shown.Count > 0) Run(PowerShell(WindowsClear));
        foreach (uint number in _shown.Where(static number => number > 0))
        {
            const string Service = "org.freedesktop.Notifications";
            Run(new ProcessStartInfo("gdbus",
                [
                    "call", "--session", "--dest", Service, "--object-path", "/org/freedesktop/Notifications",
                    "--method", $"{Service}.CloseNotification", $"{number}",
                ]));
        }
        _shown.Clear();
    });

    private static string? Display(Reminder reminder)
    {
        if (OperatingSystem.IsMacOS()) return Run(new ProcessStartInfo("osascript", ["-e", AppleScript, "--", reminder.Title, reminder.Text]));
        if (OperatingSystem.IsWindows())
        {
            var shell = PowerShell(WindowsShow);
            shell.Environment["NOTICE_TITLE"] = reminder.Title;
            shell.Environment["NOTICE_TEXT"] = reminder.Text;
            return Run(shell);
        }
        // Older versions cannot tell the number.
        string[] notice = ["--app-name=Velmora", "--", reminder.Title, reminder.Text];
        return Run(new ProcessStartInfo("notify-send", ["--print-id", .. notice])) ?? Run(new ProcessStartInfo("notify-send", notice));
    }

    private static ProcessStartInfo PowerShell(string script) =>
        new("powershell.exe", ["-NoProfile", "-NonInteractive", "-Command", script.ReplaceLineEndings(" ")]);

    /// <summary>What the helper has printed; null when it is missing, fails or hangs.</summary>
    private static string? Run(ProcessStartInfo start)
    {
        start.RedirectStandardOutput = start.RedirectStandardError = start.CreateNoWindow = true;
        try
        {
            using var helper = Process.Start(start)!;
            if (helper.WaitForExit(Patience)) return helper.ExitCode == 0 ? helper.StandardOutput.ReadToEnd() : null;
            helper.Kill();
            return null;
        }
        catch (Win32Exception)
        {
            return null;
        }
    }

    private void Queue(Action work)
    {
        lock (_turn) _last = _last.ContinueWith(_ => work(), TaskScheduler.Default);
    }
}
