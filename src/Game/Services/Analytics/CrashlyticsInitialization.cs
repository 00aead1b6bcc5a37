using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Switches the reports of crashes on when its scene starts.</summary>
public sealed class CrashlyticsInitialization : Component
{
    protected override async void OnCreate()
    {
        string? missing = await Platform.CrashReporting.Start();
        Log.EmptyTraceLog(missing is null ? "CRASH REPORTING IS READY" : $"Crash reporting cannot start: {missing}", JournalLevel.Error);
    }
}
