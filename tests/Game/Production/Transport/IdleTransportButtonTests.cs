/*
 * Checks the button that leads the camera to sleeping vehicles, with two berry trucks and one
 * order loader asleep at known places. The constructor starts both fleets, places the vehicles and
 * wires the controller before Init. Tap raises a click and returns where the camera went, and
 * IsShown ticks the controller before it reads the button. The state of the order decides which
 * sleepers count.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class IdleTransportButtonTests : IDisposable
{
    private readonly Yard _yard = new();
    private readonly IdleTransportButton _button;
    private readonly IdleTransportButtonController _controller;
    private readonly BerryTruckController _trucks;
    private readonly OrderLoaderController _loaders;
    private float _camera;

    public IdleTransportButtonTests()
    {
        (_trucks, _loaders) = (_yard.Start<BerryTruckController>(), _yard.Start<OrderLoaderController>());
        _trucks.AddTransport(0);
        _trucks.AddTransport(1);
        // Puts the loader away from the trucks, which taps find at 0 and 18, so that each camera
        // position names one vehicle.
        _loaders.Vehicles[0].TeleportTo(40);
        _button = _yard.Host.Add<IdleTransportButton>();
        _button.Object.Add(new Button());
        // Keeps the Z of the last camera move; Tap reads it from there.
        _yard.Neighbours.When((ICamera it) => it.SetPosition(default), arguments => _camera = ((Vector3)arguments[0]!).Z);
        _controller = _yard.Neighbours.Surround(new IdleTransportButtonController(_button), _trucks, _loaders, _yard.Warehouse, _button);
        _controller.Init();
    }

    public void Dispose() => _yard.Dispose();

    [Fact]
    public void Each_tap_leads_to_the_next_sleeper_first_to_those_whom_an_order_waits_for()
    {
        _yard.Warehouse.State = OrderState.Created;
        // The loader sleeps too but is passed over, as the order is only created; the third tap
        // starts the round again.
        Assert.Equal([0, 18, 0], (float[])[Tap(), Tap(), Tap()]);
        _yard.Warehouse.State = OrderState.Accepted;
        // Once the order is accepted the loader comes first, and it is found again as long as it
        // sleeps.
        Assert.Equal([40, 40], (float[])[Tap(), Tap()]);
        _loaders.AwakeEntities();
        // The round of the trucks goes on where it stopped: 0 was last, so 18 is next.
        Assert.Equal(18, Tap());
    }

    [Fact]
    public void The_button_is_there_while_somebody_sleeps_who_could_work()
    {
        _yard.Warehouse.State = OrderState.Created;
        Assert.True(IsShown());
        _trucks.AwakeEntities();
        // The loader is still asleep here, but an order that is only created has no work for it.
        Assert.False(IsShown());
        _yard.Warehouse.State = OrderState.Accepted;
        Assert.True(IsShown());
        _yard.Neighbours.Answer((ICurrentLocation it) => it.CurrentLocation, GameLocation.Park);
        // The sleeping loader still has work; the other location alone hides the button.
        Assert.False(IsShown());
        _yard.Neighbours.Answer((ICurrentLocation it) => it.CurrentLocation, GameLocation.Factory);
        _loaders.AwakeEntities();
        Assert.False(IsShown());
    }

    private bool IsShown()
    {
        // Visibility is renewed in Tick, so without it the state before the last change would be
        // read.
        _controller.Tick();
        return _button.Object.ActiveSelf;
    }

    /// <summary>Where the camera looks then.</summary>
    private float Tap()
    {
        _button.Get<Button>()!.Clicked.Raise();
        _yard.Host.Pass(1);
        return _camera - 97.5f;
    }
}
