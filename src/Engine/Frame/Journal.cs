using System.Diagnostics;

namespace Velmora.Engine;

public enum JournalLevel
{
    Log,
    Warning,
    Error,
}

/// <summary>One line of the journal; the stack only where it was asked for.</summary>
/// <param name="IsMilestone">The line stands out like an error but only tells of progress.</param>
public readonly record struct JournalLine(JournalLevel Level, string Text, string? Stack, bool IsMilestone = false);

/// <summary>The engine's log. Exceptions also raise <see cref="Failed"/>.</summary>
public static class Journal
{
    /// <summary>Every line, on the thread that wrote it.</summary>
    public static event Action<JournalLine>? Written;

    /// <summary>Exceptions that ended a hook, a routine or an event, on the thread they came from.</summary>
    public static event Action<Exception>? Failed;

    public static void Log(string text, bool stack = false) => Write(JournalLevel.Log, text, stack);

    public static void Warning(string text, bool stack = false) => Write(JournalLevel.Warning, text, stack);

    public static void Error(string text, bool stack = false) => Write(JournalLevel.Error, text, stack);

    /// <summary>Ordinary progress, at the level of errors, so that it stands out in a player's journal.</summary>
    public static void Milestone(string text) => Written?.Invoke(new JournalLine(JournalLevel.Error, text, null, IsMilestone: true));

    /// <summary>Logs an exception that ended one unit of work while everything else goes on, and reports it.</summary>
    public static void Unhandled(Exception error)
    {
        Written?.Invoke(new JournalLine(JournalLevel.Error, $"{error.GetType().Name}: {error.Message}", error.ToString()));
        Failed?.Invoke(error);
    }

    private static void Write(JournalLevel level, string text, bool stack) =>
        Written?.Invoke(new JournalLine(level, text, stack ? new StackTrace(2, true).ToString() : null));

    internal static void Reset() => (Written, Failed) = (null, null);
}
