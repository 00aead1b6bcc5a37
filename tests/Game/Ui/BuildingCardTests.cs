using System.Numerics;
using Velmora.Driver;
using Velmora.Engine;
using static Velmora.Game.Tests.ParkPlay;

namespace Velmora.Game.Tests;

/// <summary>Beside the card of one building, the world does at once what a click there asks for.</summary>
public sealed class BuildingCardTests
{
    /// <summary>A window in the middle of a wide screen begins further to the right.</summary>
    private const float Beside = 1000;

    [Fact]
    public void A_click_on_another_building_opens_its_card_and_one_on_the_same_or_on_the_ground_only_closes_it()
    {
        using var game = Wide(new GameSetup { Money = 1000 });
        game.Get<IGetManufacturer>().Recycler.CheatUpgrade(0, 10);
        game.Tap("tank 1");
        game.Pass(1);
        var card = game.Get<ManufacturePanelView>();

        // Two clicks at once mean no more than one.
        ClickOn(game, game.Get<LocationView>().GetOvenManufacturerView(0).Object.GetBelow<BuyBuildingIconView>()!.Object, times: 2);
        game.Pass(1);
        Assert.Same(card, game.Window);
        Assert.Equal(ManufacturingType.Oven, card.Sheet!.Type);

        ClickOn(game, game.Find("oven 1"), times: 2);
        game.Pass(1);
        Assert.Null(game.Window);

        game.Tap("tank 1");
        game.Pass(1);
        ClickOn(game, game.Find("warehouse"));
        Assert.IsType<WarehouseUiView>(game.Window);
        game.Pass(1);

        // It is dark behind this one.
        ClickOn(game, Scenes.Active.All<Collider>().First(static thing =>
            thing.Object.Layer > 0 && Sight.PointOf(thing.Object) is { X: > 0 and < Beside, Y: > 0 and < Screen.Height }).Object);
        game.Pass(1);
        Assert.Null(game.Window);
    }

    [Fact]
    public void Credits_in_the_park_are_collected_beside_a_card()
    {
        using var game = Wide(Open());
        game.EnterPark();
        game.Get<IParkCityTradePosts>().BuildTradePost(First);
        game.Pass(1);
        game.Tap("post " + First);
        game.Until(() => game.Window is ParkBuildingPanelView);
        game.Pass(1);

        game.Get<IParkCityTradePosts>().ClearTimer(First, 0);
        game.Pass(.1);
        ClickOn(game, game.Find("post " + First));
        Assert.True(game.Credits > 0);
        Assert.Null(game.Window);
    }

    [Fact]
    public void The_park_gate_leads_to_the_park_beside_a_card()
    {
        using var game = Wide(Open());
        game.Tap("tank 1");
        game.Pass(1);
        ClickOn(game, game.Find("park gate"));
        game.Until(() => game.Get<IParkCityState>().IsParkActive);
    }

    private static GameDriver Wide(GameSetup setup)
    {
        var game = new GameDriver(setup);
        Screen.SetPixels(1920, 1080);
        game.Pass(.1);
        return game;
    }

    private static void ClickOn(GameDriver game, SceneObject thing, int times = 1)
    {
        var point = Sight.PointOf(thing);
        Assert.Equal(point, Vector2.Clamp(point, Vector2.Zero, Screen.Size));
        for (int i = 0; i < times; i++) game.Host.Click(point);
    }
}
