using System.Reflection;

namespace Velmora.Game.Tests;

public sealed class SwitchTests
{
    private static readonly FieldInfo[] Columns = [.. typeof(ABTestData).GetFields().Where(static field => field.FieldType == typeof(bool))];

    /// <summary>Whatever was begun under the shipped switches goes on without them, or with all that are off.</summary>
    [Theory]
    [InlineData(false, VipClubType.Limited)]
    [InlineData(true, VipClubType.Tickets)]
    public void A_game_goes_on_when_all_switches_are_set_anew(bool isOn, VipClubType club)
    {
        bool areShipped = true;
        using var game = new GameDriver(new GameSetup { Tier = 5, Money = 1e12, Crystals = 2000, Offers = true }.Data(data =>
        {
            if (areShipped) return;
            foreach (var row in data.GetAll<ABTestData>())
                foreach (var column in Columns) column.SetValue(row, isOn);
            data.GetAll<BasicGameData>()[0].VipClubVersionData.VipClubVersion = (int)club;
        }));
        var player = new AutoPlayer(game, new Manner { Style = Style.Paying });
        player.Play(minutes: 4);

        areShipped = false;
        game.Restart();
        Assert.Equal(isOn, game.Get<IPigBank>().Is081ActiveInTest);
        player.Play(minutes: 6);

        areShipped = true;
        game.Restart();
        player.Play(minutes: 2);
    }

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
        foreach (var column in Columns) column.SetValue(row, !(bool)column.GetValue(row)!);
    }
}
