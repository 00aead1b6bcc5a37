using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>Where a button was a moment ago there is no other, so that a second click never does something else.</summary>
public sealed class ButtonPlacesTests
{
    private static readonly Dictionary<string, (GameSetup Setup, Action<GameDriver> Open)> Windows = new()
    {
        [$"{nameof(WorkshopWindow)}/launch"] = (WorkshopPlay.Built(), OpenOrder),
        [$"{nameof(ManagerWindow)}/upgrade"] = (new() { Tier = 3, ManagerCoins = 1000 }, OpenGiver),
        [$"{nameof(WarehouseUiView)}/accept"] = (Depository.Offering(Depository.Sale(), Depository.Sale()), OpenWarehouse),
    };

    public static TheoryData<string> Buttons => [.. Windows.Keys];

    [Theory, MemberData(nameof(Buttons))]
    public void No_button_takes_the_place_where_another_was_before_a_click(string clicked)
    {
        var (setup, open) = Windows[clicked];
        using var game = new GameDriver(setup);
        open(game);
        game.Pass(1);
        var window = game.Window;
        var spots = window!.Object.GetAllBelow<Button>().SelectMany(SpotsOn);
        (Vector2 Spot, Button? Button)[] before = [.. spots.Select(static spot => (spot, ButtonAt(spot)))];

        game.Click(clicked);
        game.Pass(1);
        Assert.Same(window, game.Window);
        Assert.All(before, static was => Assert.True(was.Button is null || ButtonAt(was.Spot) is not { } now || now == was.Button,
            $"{was.Button?.Object.Name} was where {ButtonAt(was.Spot)?.Object.Name} is now."));
    }

    [Fact]
    public void A_window_keeps_its_cross_in_place_when_a_click_leaves_it_less_to_say()
    {
        using var game = new GameDriver(new GameSetup { Tier = 4, ManagerCoins = 10_000_000 }.Earning(1000));
        var manager = game.Get<IManufacturerManagers>().GetManufacturerManager("syrup1")!;
        while (manager.Level < manager.MaxLevel - 1) manager.Upgrade(force: true);
        manager.CollectCards(manager.UpgradeCardCost - manager.CardsCollected);
        game.Get<ManagerWindow>().Activate(manager);
        game.Pass(1);
        var cross = game.Find($"{nameof(ManagerWindow)}/WindowCloser");
        var before = TestHost.PointOf(cross);
        game.Click($"{nameof(ManagerWindow)}/upgrade");
        game.Pass(1);
        Assert.Equal((before, true), (TestHost.PointOf(cross), manager.IsMaxLevel));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_managers_window_in_a_city_keeps_its_cross_in_place_when_his_cards_are_spent(int level)
    {
        using var game = new GameDriver(new GameSetup { City = CityEventType.Asia, ManagerCoins = 1000 });
        var manager = game.Get<IGetManager>().GetManagerByID("syrup1.Manager.Asia")!;
        manager.Unlock();
        while (manager.Level < level) manager.Upgrade(force: true);
        manager.CollectCards(manager.UpgradeCardCost - manager.CardsCollected);
        game.Get<ManagerWindow>().Activate(manager);
        game.Pass(1);
        var cross = TestHost.PointOf(game.Find($"{nameof(ManagerWindow)}/WindowCloser"));
        game.Click($"{nameof(ManagerWindow)}/upgrade");
        game.Pass(1);
        Assert.Equal((level + 1, cross), (manager.Level, TestHost.PointOf(game.Find($"{nameof(ManagerWindow)}/WindowCloser"))));
    }

    [Fact]
    public void Clicks_that_use_what_the_player_holds_do_not_buy_more_of_it()
    {
        using var game = new GameDriver(new GameSetup { Crystals = 500 }.Earning(1000));
        game.Held.TryStackOffer("SkipTime2", 1, refreshShopWindowAfter: false);
        game.OpenShop(ShopTabSwitcherType.Others);
        var spot = TestHost.PointOf(game.Find("ShopWindow/SkipTime2/use"));
        game.Press("SkipTime2", "use");
        game.Host.Click(spot);
        game.Pass(.8);
        game.Host.Click(spot);
        Assert.Equal(500, game.Purse.Crystals);
        game.Press("SkipTime2");
        Assert.Equal(500, game.Purse.Crystals);
        game.Pass(1);
        game.Press("SkipTime2");
        Assert.True(game.Purse.Crystals < 500);
    }

    private static void OpenOrder(GameDriver game)
    {
        game.Workshop.CollectMaterials(WorkshopPlay.Panel, 60);
        game.AcceptBlueprint();
    }

    private static void OpenWarehouse(GameDriver game) => game.Click(nameof(ActivateWarehousePanelButton));

    private static void OpenGiver(GameDriver game)
    {
        var giver = game.Get<IVipManagers>().GetAllAvailableVipManagers.First(static manager => manager.IsGiver);
        giver.CollectCards(giver.UpgradeCardCost);
        game.Get<ManagerWindow>().Activate(giver);
    }

    private static IEnumerable<Vector2> SpotsOn(Button button)
    {
        var rect = button.Rect;
        var (middle, unit) = (TestHost.PointOf(button.Object), rect.ToScreen(Vector2.One) - rect.ToScreen(Vector2.Zero));
        return from x in (float[])[-.45f, 0, .45f] from y in (float[])[-.4f, 0, .4f] select middle + new Vector2(x, y) * rect.Size * unit;
    }

    private static Button? ButtonAt(Vector2 spot) =>
        Pointer.HitAll(spot) is [var front, ..] && front.GetAbove<Button>() is { Interactable: true } button ? button : null;
}
