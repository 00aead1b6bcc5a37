using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>Whoever goes from one window to another is back in the first when he leaves the second.</summary>
public sealed class WaysBackTests
{
    private const string Plus = $"{nameof(CurrencyPanelView)}/plus#2";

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
        ["a machine that needs some love"] = (new(), [typeof(StatisticsView), typeof(ManufacturePanelView)],
            [nameof(ActivateProductionWindowButton), nameof(ActivateStatisticsWindowButton), nameof(ManufacturerStatsView)]),
        ["the fields from the machines"] = (new(), [typeof(EquipmentWindow), typeof(BerryGenerationPanelView)],
            [nameof(ActivateProductionWindowButton), nameof(ActivateFieldsWindowButton)]),
        ["the settings' languages"] = (new(), [typeof(SettingsWindow), typeof(ChooseLanguageWindow)],
            [nameof(ActivateSettingsWindow), $"{nameof(SettingsWindow)}/language"]),
    };

    public static TheoryData<string> Names => [.. Ways.Keys];

    [Theory, MemberData(nameof(Names))]
    public void A_window_that_closes_leads_back_to_where_it_was_opened(string way)
    {
        var (setup, windows, clicks) = Ways[way];
        using var game = new GameDriver(setup);
        foreach (string click in clicks) game.Click(click);
        game.Pass(1);
        Assert.IsType(windows[1], game.Window);
        var camera = game.Get<ICamera>().GetMovingObjectPosition();

        game.Host.Press(Key.Escape);
        game.Until(() => game.Window?.GetType() == windows[0]);
        game.Pass(1);
        Assert.IsType(windows[0], game.Window);
        Assert.Equal(windows[0] == typeof(PlayerOfficeInventoryWindow), game.Get<ICamera>().GetMovingObjectPosition() != camera);

        game.Host.Press(Key.Escape);
        game.Pass(1);
        Assert.Null(game.Window);
    }
}
