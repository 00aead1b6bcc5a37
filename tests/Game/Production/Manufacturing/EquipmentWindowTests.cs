using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class EquipmentWindowTests
{
    [Fact]
    public void Machines_come_with_the_tiers_and_with_the_levels_of_others()
    {
        bool inEventCity = false;
        using var game = new GameDriver(new GameSetup().Replace(new StandIn<ICityEvents>().Answer(events => events.InEventCity, _ => inEventCity)));
        var tanks = game.Get<IGetManufacturer>().Recycler;
        Assert.Equal("bought level-10 level-25 next-tier next-tier level-25 hidden hidden hidden hidden hidden", Shown(game));

        tanks.CheatUpgrade(0, 75);
        Assert.Equal("bought offered level-25 next-tier next-tier level-25 hidden hidden hidden hidden hidden", Shown(game));

        inEventCity = true;
        Assert.Equal("bought offered level-25 level-50 offered level-25 level-50 level-50 level-25 level-50 level-50", Shown(game));
    }

    [Fact]
    public void A_machine_that_can_be_paid_is_announced_and_a_click_builds_it_and_shows_it()
    {
        using var game = new GameDriver(new GameSetup { Money = 299 });
        var window = game.Get<EquipmentWindow>();
        game.Get<IGetManufacturer>().Recycler.CheatUpgrade(0, 10);
        game.Click(nameof(ActivateProductionWindowButton));
        Assert.False(window.OffersMachine);

        game.Purse.Money = 300;
        Assert.True(window.OffersMachine);
        game.Click("EquipmentWindow/furnace1/buy");
        game.Pass(.5);

        var oven = game.Get<IOven>().Manufacturer(0)!;
        Assert.Equal((null, 0), (game.Window, game.Purse.Money));
        Assert.Equal(oven.ViewCameraPosition, game.Get<ICamera>().GetMovingObjectPosition());
    }

    [Fact]
    public void A_task_leads_to_the_machine_it_names()
    {
        using var game = new GameDriver(new GameSetup { Tier = 9 });
        var window = game.Get<EquipmentWindow>();
        window.FocusOnItem("Tempering3");
        game.Pass(2);
        Assert.Same(window, game.Window);
        Assert.InRange(TestHost.PointOf(window.Panels[10].Object).Y, 0, 960);

        window.FocusOnItem("Bakery");
        Assert.Contains(game.Host.Lines, static line => line.Text.EndsWith("Could not find panel with id: Bakery", StringComparison.Ordinal));
    }

    private static string Shown(GameDriver game)
    {
        game.Pass(.6);
        return string.Join(' ', game.Get<EquipmentWindow>().Panels.Select(static panel => panel.Offer switch
        {
            { Status: EquipmentStatus.Locked, RequiredBuilding: var (_, _, level) } => $"level-{level}",
            { Status: EquipmentStatus.Locked } => "next-tier",
            { Status: var status } => $"{status}".ToLowerInvariant(),
        }));
    }
}
