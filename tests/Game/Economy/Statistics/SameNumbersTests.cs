namespace Velmora.Game.Tests;

/// <summary>What the player finds in two places is the same number in both, written alike.</summary>
public sealed class SameNumbersTests
{
    [Theory]
    [InlineData(2, CityEventType.None)]
    [InlineData(7, CityEventType.None)]
    [InlineData(5, CityEventType.Sky)]
    public void The_statistics_say_what_machines_say_themselves(int tier, CityEventType city)
    {
        using var game = new GameDriver(new GameSetup { Tier = tier, City = city, Money = Math.Pow(40, tier) });
        new AutoPlayer(game).Play(5);
        game.Pass(5); // the results of the last game may still come
        game.Get<ISpeedMod>().SetActiveSpeedUpBooster(true);
        game.CloseWindows();
        game.Get<StatisticsViewBase>().Activate();
        game.Pass(1);
        var window = game.Get<StatisticsViewBase>().Object;
        var tanks = window.GetBelow<TankStatsView>()!.Manufacturers.Index();
        var lines = window.GetAllBelow<ProdLineStatsView>().SelectMany(static (line, index) => line.Manufacturers.Select(card => (index, card)));
        var machines = tanks.Concat(lines).Where(static machine => machine.Item2.Stats!.Working)
            .Select(static machine => (machine.Item2.Stats!.Type, Index: machine.Item1, Texts: string.Join(' ', Sight.TextsOf(machine.Item2.Object))))
            .ToArray();
        Assert.NotEmpty(machines);

        foreach (var (type, index, texts) in machines)
        {
            game.Get<IManufacturingWindow>().EnableView(index, type);
            game.Pass(1);
            string income = game.Texts($"{nameof(ManufacturePanelView)}/income")[0];
            string seconds = game.Texts($"{nameof(ManufacturePanelView)}/TimerTag")[0].TrimEnd('s');
            Assert.Matches($@" {income}\b.*\b{seconds} ?s", texts);
        }
    }

    [Fact]
    public void The_room_with_the_chests_counts_crystals_as_the_town_does()
    {
        using var game = new GameDriver(ChestPlay.ChestSetup(tickets: 0, sessions: 1, crystals: 1980));
        Assert.Contains("1.9k", game.Texts(nameof(CurrencyPanelView)));
        game.Click(nameof(ActivateMiniGameButton));
        Assert.Contains("1.9k", game.Texts(ChestPlay.Table));
    }

    [Fact]
    public void A_blueprint_promises_what_its_orders_bring()
    {
        var office = new StandIn<IPlayerOfficeModifiers>().Answer(static office => office.GetOfficeEffectByType(default), 1.5f);
        using var game = new GameDriver(WorkshopPlay.Built().Replace(office));
        game.Click(WorkshopPlay.HudButton);
        string[] orders = game.Texts(WorkshopPlay.Window);
        game.Click($"{WorkshopPlay.Window}/BlueprintsTab");
        string promised = game.Texts($"{WorkshopPlay.Window}/BasePrint").First(static text => text.Contains("currency/medal"));
        Assert.Contains(orders, order => order.Contains(promised));
    }
}
