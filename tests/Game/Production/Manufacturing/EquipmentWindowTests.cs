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
        Assert.Equal(0, window.MachinesOnOffer);

        game.Purse.Money = 300;
        Assert.NotEqual(0, window.MachinesOnOffer);
        game.Click("EquipmentWindow/furnace1/buy");
        game.Pass(.5);

        var oven = game.Get<IOven>().Manufacturer(0)!;
        Assert.Equal((null, 0), (game.Window, game.Purse.Money));
        Assert.Equal(oven.ViewCameraPosition, game.Get<ICamera>().GetMovingObjectPosition());
    }

    [Fact]
    public void Whoever_came_from_another_window_stays_with_the_machine_that_he_has_bought()
    {
        using var game = new GameDriver(new GameSetup { Tier = 2, Money = 1e6 });
        game.Get<IGetManufacturer>().Recycler.CheatUpgrade(0, 10);
        game.Click(nameof(ActivateManagersWindowButton));
        game.Click("Furnace1.Manager");
        game.Click($"{nameof(ManagerWindow)}/lead");
        game.Click("EquipmentWindow/furnace1/buy");
        game.Pass(1);
        Assert.Null(game.Window);
        Assert.Equal(game.Get<IOven>().Manufacturer(0)!.ViewCameraPosition, game.Get<ICamera>().GetMovingObjectPosition());
    }

    [Fact]
    public void The_button_of_the_production_calls_only_until_the_player_has_seen_what_he_can_pay()
    {
        using var game = new GameDriver(new GameSetup { Tier = 2, Money = 1e5 });
        var button = game.Get<ActivateProductionWindowButton>();
        game.Pass(.6);
        Assert.Equal((true, false), (button.IsShowing, button.IsQuiet));

        game.Click(nameof(ActivateProductionWindowButton));
        game.CloseWindows();
        game.Pass(.6);
        Assert.Equal((true, true), (button.IsShowing, button.IsQuiet));
    }

    [Fact]
    public void A_machine_that_stands_tells_its_level_and_prices_and_calls_while_they_are_next_to_nothing()
    {
        using var game = new GameDriver(new GameSetup { Money = 2990 });
        game.Click(nameof(ActivateProductionWindowButton));
        var tank = game.Get<IGetManufacturer>().Recycler.Manufacturer(0)!;
        AssertShown(1, calls: false);
        game.Purse.Money = 3010;
        AssertShown(1, calls: true);
        game.Get<IGetManufacturer>().Recycler.CheatUpgrade(0, 9);
        AssertShown(9, calls: false);

        void AssertShown(int level, bool calls)
        {
            game.Pass(.6);
            string[] texts = [.. game.Texts("EquipmentWindow/syrup1")];
            Assert.Contains($"Lv {level}", texts);
            Assert.Contains(texts, text => text.Contains($"Upgrade {Price.Soft(tank.UpgradePrice)}"));
            Assert.Equal(calls, game.Sees("EquipmentWindow/syrup1/badge"));
            Assert.Equal(calls, game.Get<EquipmentWindow>().MachinesOnOffer > 0);
        }
    }

    [Fact]
    public void A_click_on_a_machine_that_stands_opens_its_sheet()
    {
        using var game = new GameDriver();
        game.Click(nameof(ActivateProductionWindowButton));
        game.Click("EquipmentWindow/syrup1");
        game.Pass(.5);
        Assert.IsType<ManufacturePanelView>(game.Window);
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
