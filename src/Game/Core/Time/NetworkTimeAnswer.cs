namespace Velmora.Game;

/// <summary>What became of a question for the time.</summary>
public enum NetworkTimeStatus
{
    /// <summary>No server gave a usable answer.</summary>
    Error,

    /// <summary>The question was given up.</summary>
    SocketException,
    Success,
}

/// <summary>A time in UTC, and the uptime when it was asked for.</summary>
/// <param name="IsGuess">Only one clock has told it: the device's own, as all servers kept silent, or that of a server which contradicts it.</param>
public readonly record struct NetworkTimeAnswer(NetworkTimeStatus Status, DateTime Time, long Asked, bool IsGuess = false);
