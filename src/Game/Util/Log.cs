/*
 * Hands a message to the engine's journal at the level the caller names, plain log if none is
 * given.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lines of the journal without a stack trace.</summary>
public static class Log
{
    public static void EmptyTraceLog(string message, JournalLevel logType = JournalLevel.Log)
    {
        switch (logType)
        {
            case JournalLevel.Error: Journal.Error(message); break;
            case JournalLevel.Warning: Journal.Warning(message); break;
            // Any level without a case of its own lands here, so its message is still written.
            default: Journal.Log(message); break;
        }
    }
}
