using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class StaticStateTests
{
    [Fact]
    public void Nothing_outlives_a_restart_of_the_process() => Assert.Empty(StaticState.WithoutReset(typeof(EntryPoint).Assembly));
}
