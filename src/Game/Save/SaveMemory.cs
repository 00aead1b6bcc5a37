using System.Collections.Immutable;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Remembers what each file of the player's save holds, across scenes too: it is read again from here, whether the disk has it already or not.
/// </summary>
internal static class SaveMemory
{
    public static readonly ImmutableDictionary<string, ReadOnlyMemory<byte>> None = ImmutableDictionary<string, ReadOnlyMemory<byte>>.Empty;

    /// <summary>By path.</summary>
    public static ImmutableDictionary<string, ReadOnlyMemory<byte>> Files { get; private set; } = None;

    static SaveMemory() => Host.AddReset(nameof(SaveMemory), SaveStep.Reset);

    public static void Keep(string path, ReadOnlyMemory<byte> content) => Files = Files.SetItem(path, content);

    /// <summary>Other files take the place of those that are remembered.</summary>
    public static void Forget() => Files = None;

    /// <summary>False for files elsewhere, such as those of a save that is being put together: they are not remembered.</summary>
    public static bool IsPlayers(string path) => SaveSystem.IsPlayers(Path.GetDirectoryName(path)!);
}
