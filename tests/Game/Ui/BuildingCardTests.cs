using Velmora.Driver;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class BuildingCardTests
{
    [Fact]
    public void Two_quick_clicks_on_a_building_open_its_card_and_a_click_beside_that_only_closes_it()
    {
        using var game = new GameDriver(new GameSetup());
        Screen.SetPixels(1920, 1080);
        game.Tap("tank 1");
        ClickOn("tank 1");
        game.Pass(1);
        Assert.IsType<ManufacturePanelView>(game.Window);

        ClickOn("warehouse");
        game.Pass(1);
        Assert.Null(game.Window);
        ClickOn("warehouse");
        game.Pass(1);
        Assert.IsType<WarehouseUiView>(game.Window);

        void ClickOn(string thing) => game.Host.Click(Sight.PointOf(game.Find(thing)));
    }
}
