/*
 * Builds and upgrades the first oven of an event city, then opens the panel of each other station
 * by tapping its place. The oven comes first and by hand, since its panel has to build before it
 * can upgrade; the rest share Open.
 */
using System.Numerics;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>The player arrives in an event city, builds its first oven and taps every station of its chain.</summary>
public sealed class CityWorksTour() : TourCase(typeof(ManufacturePanelView))
{
    protected override GameSetup Setup => new() { City = CityEventType.Space, Money = 500 };

    protected override Vector2 Shape => RealGame.Wide;

    protected override void Prepare(GameDriver game) => game.Get<IGetManufacturer>().Recycler.CheatUpgrade(0, 10);

    protected override void Play()
    {
        Game.Picture("arrival");
        Game.Tap("oven 1");
        Game.Click("ManufacturePanelView/build");
        // The click on build is not enough: the upgrade waits until the oven exists in the game's
        // own state.
        Game.Wait("the first oven", () => Game.Ask(static () => EntryPoint.Controllers.Get<IOven>().Manufacturer(0) is not null));
        LookAt<ManufacturePanelView>();
        Game.Click("ManufacturePanelView/upgrade");
        Close<ManufacturePanelView>();

        Open<ManufacturePanelView>("tank 1");
        Open<BerryGenerationPanelView>("field 1");
        Open<TransportingWindow>("pit");
        Open<WarehouseUiView>("warehouse");
    }

    /// <summary>
    /// The place names both the spot to tap and the picture.
    /// </summary>
    private void Open<TWindow>(string place) where TWindow : PanelBase
    {
        Game.Tap(place);
        Game.See(typeof(TWindow).Name);
        Game.Picture(place);
        Close<TWindow>();
    }
}
