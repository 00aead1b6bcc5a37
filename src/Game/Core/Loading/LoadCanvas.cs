using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The loading screen, one for the whole process.</summary>
public static class LoadCanvas
{
    static LoadCanvas() => Host.AddReset(nameof(LoadCanvas), static () => UsingLoadingScreen = false);

    /// <summary>A change of scenes runs behind it.</summary>
    public static bool UsingLoadingScreen { get; set; }
}
