using Velmora.Driver;
using Velmora.Engine;

namespace Velmora.Bench;

/// <summary>The save of a player who has answered the loader's questions and has not begun to play.</summary>
internal static class NewGame
{
    /// <summary>Its data folder, which lies in that of the late game.</summary>
    public static string In(string data) => Path.Combine(data, "new game");

    /// <summary>Plays once, beginning with what the late game has kept, and measures nothing.</summary>
    public static IEnumerable<Figure> FillCaches(string data)
    {
        const string Cache = "cache";
        if (Directory.Exists(Path.Combine(data, Cache))) KeptSave.Copy(Path.Combine(data, Cache), Path.Combine(In(data), Cache));
        ShownGame.Settled(In(data), ShownGame.Small).Dispose();
        return [];
    }

    public static void Prepare(string data)
    {
        using var game = new GameDriver(new GameSetup { Lessons = true, Host = new HostOptions { Seed = 1 } });
        LateGame.Store(game, In(data));
    }
}
