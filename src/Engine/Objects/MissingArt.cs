namespace Velmora.Engine;

/// <summary>Reports a name that nothing stands behind as a failure, once. Something plain is shown instead, and the game goes on.</summary>
public static class MissingArt
{
    private static readonly HashSet<string> Reported = [];

    static MissingArt() => Host.AddReset(nameof(MissingArt), Reported.Clear);

    /// <summary>The art has registered all that it has. A game without art misses nothing.</summary>
    public static bool IsAFault { get; set; }

    internal static void Report(string kind, ReadOnlySpan<char> name)
    {
        if (!IsAFault) return;
        string message = $"The art has no {kind} \"{name}\".";
        if (Reported.Add(message)) Journal.Unhandled(new KeyNotFoundException(message));
    }
}
