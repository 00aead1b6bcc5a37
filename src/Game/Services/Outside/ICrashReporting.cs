namespace Velmora.Game;

/// <summary>Hears of failures that the game survived.</summary>
public interface ICrashReporting
{
    /// <summary>Begins to collect crashes; answers what is missing for it, if anything is.</summary>
    Task<string?> Start();

    void Report(string message, Exception cause);
}
