using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Keeps the reports in the journal.</summary>
public sealed class LocalCrashReporting : ICrashReporting
{
    public void Report(string message, Exception cause) => Journal.Error($"{message}: {cause}");
}
