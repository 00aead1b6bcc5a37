using System.ComponentModel;
using System.Diagnostics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Desktop;

/// <summary>Shows a reminder as the player's desktop does it.</summary>
internal static class Notices
{
    private const string AppleScript = "on run told\ndisplay notification (item 2 of told) with title (item 1 of told)\nend run";

    public static void Show(Reminder reminder)
    {
        var start = OperatingSystem.IsMacOS()
            ? new ProcessStartInfo("osascript", ["-e", AppleScript, reminder.Title, reminder.Text])
            : new ProcessStartInfo("notify-send", ["--app-name=Velmora", "--", reminder.Title, reminder.Text]);
        try
        {
            Process.Start(start)?.Dispose();
        }
        catch (Win32Exception)
        {
            Journal.Log($"This desktop shows no notices: {reminder.Title}");
        }
    }
}
