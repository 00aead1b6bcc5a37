namespace Velmora.Game.Tests;

public sealed class WayToBoxesTests
{
    [Theory]
    [InlineData(CityEventType.Asia, "Coins.Manager.Asia", "SalesLootboxAsia")]
    [InlineData(CityEventType.None, "Coins.Manager", "SalesLootbox")]
    [InlineData(CityEventType.None, "Storage.Workshop.Manager", "WorkshopLootbox")]
    public void A_manager_leads_to_a_box_that_can_hold_his_cards_and_the_shop_leads_back(CityEventType city, string managerId, string box)
    {
        using var game = new GameDriver(new GameSetup { City = city, Tier = city == CityEventType.None ? 5 : 1 }
            .Replace(new StandIn<IWorkshop>().Answer(workshop => workshop.IsCompleted, true)));
        var manager = game.Get<IGetManager>().GetManagerByID(managerId)!;
        manager.Unlock();
        game.Get<IManagerWindowTabActivator>().OpenManagersWindow(ManagersTab.Common, GameLocation.Factory);
        game.Get<ManagerWindow>().Activate(manager);
        game.Click($"{nameof(ManagerWindow)}/boxes");
        game.Until(() => game.Window is ShopWindow { IsScrolling: false });
        Assert.True(game.Sees($"{nameof(ShopWindow)}/{box}"));

        game.Host.Press(Engine.Key.Escape);
        game.Until(() => game.Window is ManagersWindow);
    }

    [Fact]
    public void Cards_that_can_only_be_won_lead_to_no_box()
    {
        const string More = $"{nameof(ManagersWindow)}/more.managers";
        using var game = new GameDriver(new GameSetup { Tier = 5 });
        foreach (var (tab, isSold) in (ReadOnlySpan<(ManagersTab, bool)>)[(ManagersTab.Sales, true), (ManagersTab.Legendary, false), (ManagersTab.Trees, false)])
        {
            game.Get<IManagerWindowTabActivator>().OpenManagersWindow(tab, GameLocation.Factory);
            game.Pass(1);
            Assert.Equal(isSold, game.Sees(More));
            game.CloseWindows();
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
}
