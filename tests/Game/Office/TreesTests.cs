namespace Velmora.Game.Tests;

public sealed class TreesTests
{
    private const string TankTree = "Rare_Tree_2";

    [Fact]
    public void A_tree_is_bought_by_mouse_for_its_cards_and_medals_and_raises_the_income()
    {
        using var game = new GameDriver(new GameSetup { Tier = 2, Medals = 11 });
        var trees = game.Get<ITrees>();
        var tank = game.Get<IRecyclingStatistics>().SyrupTanks[0];
        double income = tank.IncomePerMinute;
        Assert.Equal((BushUIViewState.Hidden, false), (trees.GetBushUIViewState(TankTree), trees.IsAnyTreeUpgradable));

        trees.CollectCards(TankTree, 20);
        game.Click(nameof(ActivateManagersWindowButton));
        game.Click("Trees tab");
        game.Click($"{TankTree}/PortraitCard");
        game.Click("TreePopup/upgrade");
        game.Click("TreePopup/upgrade");

        // The third level has its cards, but not its medals.
        ((TreeController)trees).TryUpgrade(TankTree);
        Assert.Equal(1.1, tank.IncomePerMinute / income, 4);

        game.Pass(1.5);
        game.Kill();
        var tree = ((TreeController)game.Get<ITrees>()).All.Single(static tree => tree.ID == TankTree);
        Assert.Equal((2, 13, 1), (tree.Level, tree.Cards, game.Purse.Medals));
    }

    [Fact]
    public void The_fields_and_the_bonus_of_a_machine_lead_to_a_tree_and_the_bonus_counts_it_with_the_office()
    {
        using var game = new GameDriver(new GameSetup { Tier = 4 });
        game.Get<ITrees>().CollectCards(TankTree, 7);
        var inventory = (PlayerOfficeController)game.Get<IPlayerOfficeInventory>();
        inventory.CollectPlayerOfficeModuleItem("test", "MayorCharacter", 1);
        inventory.Collection.EquipItem(inventory.Collection.Modules[0]);

        game.Get<BerryGenerationPanelView>().Activate(BerryGenerationTabType.Trees);
        game.Click($"BerryGenerationTreesTab/{TankTree}/PortraitCard");
        game.Click("TreePopup/upgrade");
        game.CloseWindows();

        game.Tap(nameof(RecyclingTankView));
        game.Click("ManufacturePanelView/bonus");
        game.Click("ManufacturerModsBlock#4/HelperCell");
        game.Click("TreePopup/upgrade");

        string[] texts = game.Texts(nameof(ManufacturerModsWindow));
        Assert.Contains($"Bushes {Multiplier.Exact(1.1)}", texts);
        Assert.Contains($"Office {Multiplier.Exact(1.08)}", texts);
    }

    [Fact]
    public void The_bonus_of_a_machine_names_the_tier_that_really_opens_the_office()
    {
        using var game = new GameDriver(new GameSetup { Tier = 3 });
        game.Tap(nameof(RecyclingTankView));
        game.Click("ManufacturePanelView/bonus");
        Assert.Contains(game.Texts(nameof(ManufacturerModsWindow)), static text => text.StartsWith("Opens with Tier 4", StringComparison.Ordinal));
    }

    [Fact]
    public void A_move_keeps_the_trees_also_those_that_the_sheets_have_lost()
    {
        var saved = new TreeSnapshots { Snapshots = [new() { Name = "Rare_Tree_Gone", Level = 3 }, new() { Name = TankTree, Level = 10 }] };
        using var game = new GameDriver(new GameSetup().Saved("trees.snapshots", saved));

        game.Get<IGameSaver>().ResetAll();
        game.Restart();

        var trees = game.Get<ITrees>();
        Assert.Equal((1.5f, false, 0f), (trees.GetTreeEffectById(TankTree), trees.CanDropTreeCards(TankTree), trees.GetCardRatio(TankTree)));
        Assert.Equal(0, trees.GetTreeEffect("BuildMaterial1", TreeEffectType.Material));
        Assert.Contains(new DbValue<TreeSnapshots>(game.Get<IDataBase>(), "trees.snapshots", new(), SaveType.CityIndependent).Value.Snapshots,
            static record => record is { Name: "Rare_Tree_Gone", Level: 3 });
    }
}
