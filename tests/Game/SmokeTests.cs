namespace Velmora.Game.Tests;

public sealed class SmokeTests
{
    [Fact]
    public void A_new_game_starts_plays_is_killed_and_starts_again_without_an_error()
    {
        using var game = new GameDriver();
        game.Skip(40);
        game.Purse.Crystals += 7;
        int crystals = game.Purse.Crystals;
        game.Pass(2);

        game.Kill();
        game.Skip(10);

        Assert.Equal(crystals, game.Purse.Crystals);
    }
}
