using System.Reflection;
using System.Runtime.Loader;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class StaticStateTests
{
    [Fact]
    public void Nothing_outlives_a_restart_of_the_process()
    {
        var game = typeof(EntryPoint).Assembly;
        Assert.Empty(StaticState.WithoutReset(game));

        using (var played = new GameDriver(new GameSetup { Tier = 3, Money = 1e6, Crystals = 100 }))
        {
            new AutoPlayer(played).Play(2);
            played.Click(nameof(ActivateShopWindowButton));
        }
        var first = new NewProcess().LoadFromAssemblyPath(game.Location);
        Assert.Equal("", string.Join('\n', StaticState.Values(game).Except(StaticState.Values(first))));
    }

    /// <summary>Has every class anew, as no game has touched it yet.</summary>
    private sealed class NewProcess() : AssemblyLoadContext("new process")
    {
        protected override Assembly? Load(AssemblyName assemblyName)
        {
            string path = Path.Combine(AppContext.BaseDirectory, $"{assemblyName.Name}.dll");
            return File.Exists(path) ? LoadFromAssemblyPath(path) : null;
        }
    }
}
