using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Keeps the reports in the journal.</summary>
public sealed class LocalCrashReporting : ICrashReporting
{
    public Task<string?> Start() => Task.FromResult<string?>(null);

    public void Report(string message, Exception cause) => Journal.Error($"{message}: {cause}");
}
