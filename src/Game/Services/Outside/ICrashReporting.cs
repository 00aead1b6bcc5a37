namespace Velmora.Game;

/// <summary>Hears of failures that the game survived.</summary>
public interface ICrashReporting
{
    void Report(string message, Exception cause);
}
