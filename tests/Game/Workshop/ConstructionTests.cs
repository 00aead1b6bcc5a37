/*
 * Follows the workshop from a locked site through two building stages to the finished house. Each
 * test saves a step under "workshop.stage" and sets a tier, and the game derives the state from
 * both. Materials come by direct calls or by the fleets from the warehouse. Amounts are counted in
 * units of Goods: a Panel is worth four, a ProductType2 one.
 */
using static Velmora.Game.Tests.WorkshopPlay;

namespace Velmora.Game.Tests;

public sealed class ConstructionTests
{
    private const string Site = nameof(WorkshopConstructionWindow);

    [Fact]
    public void Both_stages_are_built_from_products_also_while_the_game_is_closed()
    {
        using var game = new GameDriver(new GameSetup { Tier = 3 }.Saved("workshop.stage", 1));
        // The first stage holds 48 units: 36 pieces of one unit leave room for 12. The 99 panels
        // would bring 396, but only those 12 are taken, and a full site allows no further order
        // from the warehouse.
        game.Workshop.CollectMaterials(ProductType.ProductType2, 36);
        Assert.Equal(12, game.Workshop.GetStorageAvailableSpaceByType(Goods));
        game.Workshop.CollectMaterials(Panel, 99);
        Assert.Equal((48, false), (game.Materials.Goods, game.Workshop.CanCreateWarehouseToWorkshopOrder));

        game.Click(HudButton);
        game.Click($"{Site}/build");
        // The click has already begun the building; a second start must leave it as it is. The
        // goods are used up at the start, not at the end.
        game.Workshop.WorkshopInConstructionStartBuild();
        Assert.Equal((WorkshopStage.Stage1Building, "EndBuildWorkshop1", 0),
            (game.Workshop.State, game.Workshop.TimeUntilComplete.Key, game.Materials.Goods));

        game.Pass(1);
        // The building goes on by the clock while the game is closed, so 601 seconds away are
        // enough to bring it to its end. It still waits for the player to finish it.
        game.Kill(away: 601);
        game.CloseWindows();
        game.Tap(game.Get<LocationView>().GetWorkshopView()!);
        game.Click($"{Site}/finish");
        Assert.Equal((WorkshopStage.Stage2WaitingMaterial, 1), (game.Workshop.State, game.Workshop.Level));

        // 60 panels are 240 units, twice what the second stage takes. This stage also gets wood,
        // which the first did without.
        game.Workshop.CollectMaterials(Panel, 60);
        game.Workshop.AddPurchasedMaterials(Wood, 2);
        game.Click($"{Site}/build");
        game.GiveTickets(1);
        game.Click($"{Site}/skip by advert");
        // One advert shortens the wait but does not end it: up to 2700 seconds remain, and these
        // are then spent away from the game.
        Assert.InRange(game.Workshop.TimeUntilComplete.Seconds, 2690, 2700);

        game.Leave(2700);
        game.CloseWindows();
        // The finished site is reached through the warehouse this time, which checks the second
        // way to the same window.
        game.Click(nameof(ActivateWarehousePanelButton));
        game.Click($"{nameof(WarehouseUiView)}/to workshop");
        game.Click($"{Site}/finish");
        Assert.True(game.Workshop.IsCompleted);
        game.Until(() => game.Window is null);
        game.Get<CurrencyPanelView>().Object.GetBelow<CurrenciesDropdown>()!.ToggleDropdown();
        game.Find("CurrenciesDropdown/20");
        Assert.All(game.Get<IWorkshopManagers>().GetAllWorkshopManagers, static manager => Assert.True(manager.IsUnlocked));
        game.Pass(1);
        game.Kill();
        // The house starts without goods but with 20 wood and 6 bricks, and the dropdown showed
        // the same 20 before.
        Assert.Equal((WorkshopStage.Completed, (0, 20, 6)), (game.Workshop.State, game.Materials));
    }

    /// <summary>
    /// 500 panels are 2000 units, yet each stage stops at its own limit: 48 for the first, 120 for
    /// the second. Tier 2 keeps the second stage locked, but it takes products all the same. Step 0
    /// at tier 3 is already open.
    /// </summary>
    [Theory]
    [InlineData(2, 2, WorkshopStage.Stage2Locked, 120)]
    [InlineData(3, 2, WorkshopStage.Stage2WaitingMaterial, 120)]
    [InlineData(3, 0, WorkshopStage.Stage1WaitingMaterial, 48)]
    public void A_site_that_has_all_its_products_waits_for_the_tier_or_the_player(int tier, int step, WorkshopStage stage, int units)
    {
        using var game = new GameDriver(new GameSetup { Tier = tier }.Saved("workshop.stage", step));
        Assert.True(game.Workshop.CanCreateWarehouseToWorkshopOrder);
        game.Workshop.CollectMaterials(Panel, 500);
        Assert.Equal((stage, units), (game.Workshop.State, game.Materials.Goods));
    }

    [Fact]
    public void A_site_that_had_more_than_it_asks_for_today_is_full_and_no_more()
    {
        // The saved amount is above the 30 panels that the second stage asks for. The text must be
        // held at 30/30, and the free space at 0 instead of below it.
        using var game = new GameDriver(new GameSetup { Tier = 3 }.Saved("workshop.stage", 2).Saved("workshop.materials_collected", 60f));
        game.Click(HudButton);
        Assert.Contains(game.Texts(Site), static text => text.EndsWith(" 30/30  ·  100%", StringComparison.Ordinal));
        Assert.Equal(0, game.Workshop.GetStorageAvailableSpaceByType(Goods));
    }

    /// <summary>
    /// Only the nearest condition is named: the oven is not mentioned before the tier is reached.
    /// </summary>
    [Theory]
    [InlineData(1, "Requires: Tier 2 · Berry Yard")]
    [InlineData(2, "Requires: Oven 2")]
    public void The_locked_site_names_what_comes_next(int tier, string text)
    {
        using var game = new GameDriver(new GameSetup { Tier = tier });
        game.Click(nameof(ActivateWorkshopButton));
        Assert.True(game.Sees(text));
    }

    [Fact]
    public void The_second_oven_opens_the_site_and_brings_its_loader()
    {
        using var game = new GameDriver(new GameSetup { Tier = 2 });
        Assert.Equal((WorkshopStage.Stage1Locked, false), (game.Workshop.State, game.Get<ActivateWorkshopButton>().IsInteractable));
        // The building alone opens the site while the game runs, with no restart and no change of
        // tier. The short wait lets the game notice it.
        game.Get<IGetBuilding>().AddBuilding(new EmptyBuilding("Furnace2", true, default, null));
        game.Pass(.1);
        Assert.Equal((WorkshopStage.Stage1WaitingMaterial, true), (game.Workshop.State, game.Get<ActivateWorkshopButton>().IsInteractable));
        Assert.Equal((1, false), (game.Get<IWorkshopLoader>().Count, game.Get<IWorkshopLoader>().NeedsAwaking()));
    }

    /// <summary>
    /// Step 1 is a site that waits for products, step 3 the finished house. Six panels of four
    /// units make the 24 that must arrive, and none may stay in the warehouse.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void The_fleets_bring_what_the_warehouse_delivers_to_the_site_and_to_the_house(int step)
    {
        using var game = new GameDriver(WithSixPanels(step));
        game.Click(nameof(ActivateWarehousePanelButton));
        game.Click("WarehouseUiView/deliver");
        game.CloseWindows();
        game.SkipUntil(() => game.Materials.Goods == 24, within: 300);
        Assert.Equal(0, game.Get<IWarehouse>().GetStoredProductTypeCount(Panel));
    }

    [Fact]
    public void The_site_counts_in_the_pieces_that_the_warehouse_offers_it()
    {
        // With ProductType2 in stock a piece is one unit, so the stage reads 0/48; counted in
        // panels it would be 0/12.
        using var game = new GameDriver(WithSix(ProductType.ProductType2, step: 1));
        game.Click(HudButton);
        Assert.Contains(game.Texts(Site), static text => text.EndsWith(" 0/48  ·  0%", StringComparison.Ordinal));
    }

    private static GameSetup WithSixPanels(int step) => WithSix(Panel, step);

    private static GameSetup WithSix(ProductType type, int step)
    {
        // All six products lie in one stack, each as an object of its own.
        var panels = new WarehouseSnapshot { StackContent = [.. Enumerable.Range(0, 6).Select(_ => new FinishedProduct { ProductType = type })] };
        return new GameSetup { Tier = 3 }
            .Saved("workshop.stage", step)
            .Saved("warehouse.snapshot", new WarehouseControllerSnapshot { Snapshots = [panels] });
    }
}
