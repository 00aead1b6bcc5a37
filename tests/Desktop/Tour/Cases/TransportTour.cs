/*
 * Follows the berry truck from its purchase to its first box. Prepare hires pickers and skips
 * ahead, Play buys the truck, puts it to sleep, wakes it and waits for a load. The transport
 * window is opened twice, from the HUD and from the loader in town.
 */
using System.Numerics;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class TransportTour() : TourCase(typeof(TransportingWindow))
{
    protected override GameSetup Setup => new() { Money = 5000 };

    protected override Vector2 Shape => RealGame.Wide;

    protected override void Prepare(GameDriver game)
    {
        game.Get<IBrigadesController>().BuyPickers();
        game.Skip(60);
    }

    protected override void Play()
    {
        Visit<TransportingWindow>(nameof(ActivateProductionWindowButton), nameof(ActivateTransportTabButton));
        Game.Click(nameof(ActivateProductionWindowButton));
        Game.Click($"{Tab.BuyBerryTruck}/{nameof(AutoTapSoftMoneyButton)}");
        Close<TransportingWindow>();

        Game.Cheat(static () => EntryPoint.Controllers.Get<IBerryTruckController>().SendToSleep());
        Game.Click(nameof(IdleTransportButton));
        Game.Picture("asleep");
        // Clicking the idle button leaves the truck asleep; the tap on the truck itself is what
        // makes the button go.
        Game.Tap(nameof(BerryTruckView));
        Game.SeeNo(nameof(IdleTransportButton));
        Game.SitOut("a box on the truck", () => Game.Ask(static () => EntryPoint.Controllers.Get<IBerryTruckController>().GetObjectToFollow(0)!
            .Object.Get<BerryTruckView>()!.LoadedCount > 0));

        Game.Tap(nameof(TankStorageLoaderView));
        LookAt<TransportingWindow>();
        Close<TransportingWindow>();
    }
}
