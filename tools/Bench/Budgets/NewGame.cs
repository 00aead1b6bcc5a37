using Velmora.Driver;
using Velmora.Engine;

namespace Velmora.Bench;

/// <summary>The save of a player who has answered the loader's questions and has not begun to play.</summary>
internal static class NewGame
{
    /// <summary>Its data folder, which lies in that of the late game.</summary>
    public static string In(string data) => Path.Combine(data, "new game");

    public static void Prepare(string data)
    {
        using var game = new GameDriver(new GameSetup { Lessons = true, Host = new HostOptions { Seed = 1 } });
        LateGame.Store(game, In(data));
    }
}
