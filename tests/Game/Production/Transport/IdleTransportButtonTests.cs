using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class IdleTransportButtonTests : IDisposable
{
    private readonly Yard yard = new();
    private readonly IdleTransportButton button;
    private readonly IdleTransportButtonController controller;
    private readonly BerryTruckController trucks;
    private readonly OrderLoaderController loaders;
    private float camera;

    public IdleTransportButtonTests()
    {
        (trucks, loaders) = (yard.Start<BerryTruckController>(), yard.Start<OrderLoaderController>());
        trucks.AddTransport(0);
        trucks.AddTransport(1);
        loaders.Vehicles[0].TeleportTo(40);
        button = yard.Host.Add<IdleTransportButton>();
        button.Object.Add(new Button());
        yard.Neighbours.When((ICamera it) => it.SetPosition(default), arguments => camera = ((Vector3)arguments[0]!).Z);
        controller = yard.Neighbours.Surround(new IdleTransportButtonController(button), trucks, loaders, yard.Warehouse, button);
        controller.Init();
    }

    public void Dispose() => yard.Dispose();

    [Fact]
    public void Each_tap_leads_to_the_next_sleeper_first_to_those_whom_an_order_waits_for()
    {
        yard.Warehouse.State = OrderState.Created;
        Assert.Equal([0, 18, 0], (float[])[Tap(), Tap(), Tap()]);
        yard.Warehouse.State = OrderState.Accepted;
        Assert.Equal([40, 40], (float[])[Tap(), Tap()]);
        loaders.AwakeEntities();
        Assert.Equal(18, Tap());
    }

    [Fact]
    public void The_button_is_there_while_somebody_sleeps_who_could_work()
    {
        yard.Warehouse.State = OrderState.Created;
        Assert.True(IsShown());
        trucks.AwakeEntities();
        Assert.False(IsShown());
        yard.Warehouse.State = OrderState.Accepted;
        Assert.True(IsShown());
        loaders.AwakeEntities();
        Assert.False(IsShown());
    }

    private bool IsShown()
    {
        controller.Tick();
        return button.Object.ActiveSelf;
    }

    /// <summary>Where the camera looks then.</summary>
    private float Tap()
    {
        button.Get<Button>()!.Clicked.Raise();
        yard.Host.Pass(1);
        return camera - 97.5f;
    }
}
