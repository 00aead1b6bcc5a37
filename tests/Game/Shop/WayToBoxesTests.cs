using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class WayToBoxesTests
{
    [Theory]
    [InlineData(CityEventType.Asia, "Storage.Manager.Asia", "PremiumLootboxAsia")]
    [InlineData(CityEventType.Asia, "Coins.Manager.Asia", "SalesLootboxAsia")]
    [InlineData(CityEventType.None, "Furnace1.Manager", "FreeLootbox PremiumLootbox")]
    [InlineData(CityEventType.None, "Coins.Manager", "SalesLootbox")]
    [InlineData(CityEventType.None, "Storage.Workshop.Manager", "WorkshopLootbox")]
    public void A_manager_leads_to_the_boxes_that_can_hold_his_cards_which_are_marked_until_the_player_leaves(
        CityEventType city, string managerId, string boxes)
    {
        using var game = new GameDriver(new GameSetup { City = city, Tier = city == CityEventType.None ? 5 : 1 }
            .Replace(new StandIn<IWorkshop>().Answer(workshop => workshop.IsCompleted, true)));
        var manager = game.Get<IGetManager>().GetManagerByID(managerId)!;
        manager.Unlock();
        game.Get<IManagerWindowTabActivator>().OpenManagersWindow(ManagersTab.Common, GameLocation.Factory);
        game.Get<ManagerWindow>().Activate(manager);
        game.Click($"{nameof(ManagerWindow)}/boxes");
        game.Until(() => game.Window is ShopWindow);
        Assert.Equal(boxes.Split(' '), Marked(game));
        Assert.All(boxes.Split(' '), box => Assert.True(game.Sees($"{nameof(ShopWindow)}/{box}")));
        string whose = $"{Phrase.Of("in.wanted.shop", Phrase.Of(manager.NameID))}";
        Assert.Equal(boxes.Split(' ').Length, game.Texts(nameof(ShopWindow)).Count(text => text == whose));

        game.Host.Press(Key.Escape);
        game.Until(() => game.Window is ManagerWindow);
        Assert.Empty(Marked(game));
    }

    [Fact]
    public void Each_tab_of_managers_leads_to_its_own_boxes_and_none_does_while_its_cards_can_only_be_won()
    {
        const string More = $"{nameof(ManagersWindow)}/more.managers";
        using var game = new GameDriver(new GameSetup { Tier = 5 });
        Open(ManagersTab.Sales);
        game.Click(More);
        game.Until(() => game.Window is ShopWindow);
        Assert.Equal(["SalesLootbox"], Marked(game));
        game.CloseWindows();

        foreach (var tab in (ManagersTab[])[ManagersTab.Legendary, ManagersTab.Trees])
        {
            Open(tab);
            Assert.False(game.Sees(More));
            game.CloseWindows();
        }
        game.Family<HeldOffers>().TryStackOffer("TreesRareLootbox", 1);
        Open(ManagersTab.Trees);
        game.Click(More);
        game.Until(() => game.Window is ShopWindow);
        Assert.Equal(["TreesRareLootbox"], Marked(game));

        void Open(ManagersTab tab)
        {
            game.Get<IManagerWindowTabActivator>().OpenManagersWindow(tab, GameLocation.Factory);
            game.Pass(1);
        }
    }

    [Fact]
    public void A_legend_whose_cards_can_only_be_won_says_where()
    {
        using var game = new GameDriver(new GameSetup { Tier = 5 });
        var legend = game.Get<IGetManager>().GetManagerByID("offline.manager")!;
        legend.CollectCards(legend.UpgradeCardCost);
        game.Get<IManagerWindowTabActivator>().OpenManagersWindow(ManagersTab.Legendary, GameLocation.Factory);
        game.Get<IManagerController>().HandleUpgradeManager(legend.ID);
        game.Get<ManagerWindow>().Activate(legend);
        game.Pass(1);
        Assert.Equal(1, legend.Level);
        Assert.False(game.Sees($"{nameof(ManagerWindow)}/boxes"));
        Assert.Contains("Found in legendary boxes and in events", game.Texts(nameof(ManagerWindow)));
    }

    private static IEnumerable<string> Marked(GameDriver game) =>
        game.Get<ShopWindow>().Object.GetAllBelow<LootboxOffer>().Where(static box => box.IsSought).Select(static box => box.Object.Name);
}
