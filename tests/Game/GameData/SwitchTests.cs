namespace Velmora.Game.Tests;

public sealed class SwitchTests
{
    [Theory]
    [InlineData(CityEventType.None)]
    [InlineData(CityEventType.Space)]
    public void The_game_is_played_as_ever_with_every_switch_the_other_way_round(CityEventType city)
    {
        using var game = new GameDriver(new GameSetup { Tier = 5, City = city, Money = 1e9, Crystals = 5000, Offers = true }
            .Saved("workshop.stage", 3)
            .Sheet<ABTestData>(Invert));
        game.Settle();
        foreach (var tab in Enum.GetValues<ShopTabSwitcherType>()) game.OpenShop(tab);
        game.CloseWindows();
        var player = new AutoPlayer(game, new Manner { Style = Style.Paying });
        player.Play(6);
        game.Restart(away: 90_000);
        player.Play(3);
    }

    private static void Invert(ABTestData row)
    {
        (row.A1, row.A2, row.A3, row.A4, row.A5) = (!row.A1, !row.A2, !row.A3, !row.A4, !row.A5);
        (row.A6, row.A7, row.A8, row.A9, row.A10) = (!row.A6, !row.A7, !row.A8, !row.A9, !row.A10);
    }
}
