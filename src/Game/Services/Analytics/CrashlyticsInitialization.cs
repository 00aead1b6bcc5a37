using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Switches the reports of crashes on when its scene starts.</summary>
public sealed class CrashlyticsInitialization : Component
{
    protected override async void OnCreate()
    {
        string? missing = await Platform.CrashReporting.Start();
        if (missing is null) Journal.Milestone("CRASH REPORTING IS READY");
        else Journal.Error($"Crash reporting cannot start: {missing}");
    }
}
