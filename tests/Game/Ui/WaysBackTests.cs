using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>Whoever goes from one window to another is back in the first when he leaves the second, however far he has gone.</summary>
public sealed class WaysBackTests
{
    private const string Plus = $"{nameof(CurrencyPanelView)}/plus#2";

    private const string Remedy = $"{nameof(ManufacturePanelView)}/remedy";

    private static readonly Dictionary<string, (GameSetup Setup, Type[] Windows, string[] Clicks)> Ways = new()
    {
        ["the club from the workshop"] = (WorkshopPlay.Built(), [typeof(WorkshopWindow), typeof(VipClubOfferWindow)],
            [WorkshopPlay.HudButton, $"{nameof(WorkshopWindow)}/{nameof(VipClubOfferBanner)}"]),
        ["the club from the shop"] = (new(), [typeof(ShopWindow), typeof(VipClubOfferWindow)],
            [nameof(ActivateShopWindowButton), $"{nameof(ShopWindow)}/{nameof(VipClubShopOfferPanel)}"]),
        ["crystals for a new tier"] = (new() { Tier = 3 }, [typeof(PrestigeWindow), typeof(ShopWindow)],
            [nameof(ActivatePrestigeWindowButton), Plus]),
        ["boxes for the office"] = (new() { Tier = 4 }, [typeof(PlayerOfficeInventoryWindow), typeof(ShopWindow)],
            [nameof(ActivatePlayerOfficeInventory), $"{nameof(PlayerOfficeInventoryWindow)}/get more"]),
        ["goods for the workshop"] = (WorkshopPlay.Built(), [typeof(WorkshopWindow), typeof(WarehouseUiView)],
            [WorkshopPlay.HudButton, $"{nameof(WorkshopWindow)}/accept", $"{nameof(WorkshopWindow)}/to warehouse"]),
        ["the workshop from the warehouse"] = (WorkshopPlay.Built(), [typeof(WarehouseUiView), typeof(WorkshopWindow)],
            [nameof(ActivateWarehousePanelButton), $"{nameof(WarehouseUiView)}/to workshop"]),
        ["to the warehouse and on to where he came from"] = (WorkshopPlay.Built(), [typeof(WorkshopWindow)],
            [WorkshopPlay.HudButton, $"{nameof(WorkshopWindow)}/accept", $"{nameof(WorkshopWindow)}/to warehouse",
                $"{nameof(WarehouseUiView)}/to workshop"]),
        ["a machine that needs some love"] = (new(), [typeof(StatisticsView), typeof(ManufacturePanelView)],
            [nameof(ActivateProductionWindowButton), nameof(ActivateStatisticsWindowButton), nameof(ManufacturerStatsView)]),
        ["the fields from the machines"] = (new(), [typeof(EquipmentWindow), typeof(BerryGenerationPanelView)],
            [nameof(ActivateProductionWindowButton), nameof(ActivateFieldsWindowButton)]),
        ["a machine from the list of machines"] = (new(), [typeof(EquipmentWindow), typeof(ManufacturePanelView)],
            [nameof(ActivateProductionWindowButton), $"{nameof(EquipmentWindow)}/syrup1"]),
        ["what a machine that needs some love waits for"] =
            (new(), [typeof(StatisticsView), typeof(ManufacturePanelView), typeof(BerryGenerationPanelView)],
            [nameof(ActivateProductionWindowButton), nameof(ActivateStatisticsWindowButton), nameof(ManufacturerStatsView), Remedy]),
        ["crystals for a manager"] = (new() { Tier = 2 }, [typeof(ManagersWindow), typeof(ManagerWindow), typeof(ShopWindow)],
            [nameof(ActivateManagersWindowButton), "Furnace1.Manager", Plus]),
        ["crystals for the tier that a manager waits for"] =
            (new() { Tier = 2 }, [typeof(ManagersWindow), typeof(PrestigeWindow), typeof(ShopWindow)],
            [nameof(ActivateManagersWindowButton), "Sales tab", "Sale.Manager", $"{nameof(ManagerWindow)}/lead", Plus]),
        ["the tabs of the production from the machine that a manager waits for"] =
            (new() { Tier = 2 }, [typeof(ManagersWindow), typeof(TransportingWindow), typeof(BerryGenerationPanelView)],
            [nameof(ActivateManagersWindowButton), "Furnace2.Manager", $"{nameof(ManagerWindow)}/lead", nameof(ActivateStatisticsWindowButton),
                $"{nameof(StatisticsView)}/{nameof(ActivateTransportTabButton)}",
                $"{nameof(TransportingWindow)}/{nameof(ActivateFieldsWindowButton)}"]),
        ["the settings' languages"] = (new(), [typeof(SettingsWindow), typeof(ChooseLanguageWindow)],
            [nameof(ActivateSettingsWindow), $"{nameof(SettingsWindow)}/language"]),
    };

    public static TheoryData<string> Names => [.. Ways.Keys];

    [Theory, MemberData(nameof(Names))]
    public void A_window_that_closes_leads_back_to_where_it_was_opened(string way)
    {
        var (setup, windows, clicks) = Ways[way];
        using var game = new GameDriver(setup);
        foreach (string click in clicks)
        {
            if (click == Remedy) game.Pass(3);
            game.Click(click);
        }
        game.Pass(1);
        Assert.IsType(windows[^1], game.Window);
        var camera = game.Get<ICamera>().GetMovingObjectPosition();

        foreach (var window in windows.Reverse().Skip(1))
        {
            game.Host.Press(Key.Escape);
            game.Until(() => game.Window?.GetType() == window);
            game.Pass(1);
            Assert.IsType(window, game.Window);
        }
        Assert.Equal(windows[0] == typeof(PlayerOfficeInventoryWindow), game.Get<ICamera>().GetMovingObjectPosition() != camera);

        game.Host.Press(Key.Escape);
        game.Pass(1);
        Assert.Null(game.Window);
    }
}
