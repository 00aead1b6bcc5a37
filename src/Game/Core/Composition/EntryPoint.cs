using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The root of a game scene.</summary>
public sealed partial class EntryPoint
{
    static EntryPoint() => Host.AddReset(nameof(EntryPoint), static () => GameLoaded = false);

    /// <summary>The start of a scene is over, and no other scene is on its way.</summary>
    public static bool GameLoaded { get; set; }
}
