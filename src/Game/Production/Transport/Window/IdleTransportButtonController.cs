using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Leads the player to vehicles that sleep although there is work for them, one after the other.</summary>
/// <param name="routines">Runs the routine that moves the camera.</param>
public sealed class IdleTransportButtonController(Component routines) : IInit, ITick
{
    /// <summary>Seconds that the camera takes to a vehicle.</summary>
    private const float FlightSeconds = .25f;

    /// <summary>From a vehicle to where the camera has it in the middle.</summary>
    private static readonly Vector3 Offset = new(64, 0, 97.5f);

    [Inject] private IBerryTruckController _berryTruckController = null!;
    [Inject] private IOrderLoader _orderLoaderController = null!;
    [Inject] private IWorkshopLoader _workshopLoaderController = null!;
    [Inject] private IOrders _orderController = null!;
    [Inject] private ICamera _camera = null!;
    [Inject] private ICurrentLocation _location = null!;
    [Inject] private IdleTransportButton? _button = null;
    [Inject] private WarehouseUiView? _warehouseUIView = null;

    private readonly CameraFlight _flight = new();

    /// <summary>Which sleeper the last tap led to; the two fleets of loaders count together.</summary>
    private int _lastIndexLoader = -1, _lastIndexTransport = -1;

    private bool HasOrder => _orderController.HasOrderFor(TransportType.WarehouseToExitTransport);

    private bool HasWorkshopOrder => _orderController.HasOrderFor(TransportType.WarehouseToWorkshopTransport);

    public void Init()
    {
        _button?.SetButtonCallback(HandleButtonTap);
        _warehouseUIView?.SetIdleLoaderButtonCallback(_orderLoaderController.AwakeEntities);
        _warehouseUIView?.SetIdleLoaderWorkshopButtonCallback(_workshopLoaderController.AwakeEntities);
    }

    public void Tick()
    {
        bool orderIdle = _orderLoaderController.HasIdleAndInactiveEntities && HasOrder;
        bool workshopIdle = _workshopLoaderController.HasIdleAndInactiveEntities && HasWorkshopOrder;
        // They sleep at the factory: from the park no flight of the camera leads there.
        _button?.SetVisible(_location.CurrentLocation == GameLocation.Factory
            && (orderIdle || workshopIdle || _berryTruckController.HasIdleAndInactiveEntities));
        _warehouseUIView?.SetActiveIdleLoaderButton(orderIdle);
        _warehouseUIView?.SetActiveIdleLoaderWorkshopButton(workshopIdle);
    }

    private void HandleButtonTap()
    {
        if (_flight.IsUnderWay) return;
        AudioController.CallTrigger(AudioController.AnyButtonClickTrigger);
        if (HasWorkshopOrder && ShowNext(_workshopLoaderController, ref _lastIndexLoader)) return;
        if (HasOrder && ShowNext(_orderLoaderController, ref _lastIndexLoader)) return;
        ShowNext(_berryTruckController, ref _lastIndexTransport);
    }

    /// <summary>False when none of the fleet sleeps.</summary>
    private bool ShowNext(ISleepingFleet fleet, ref int last)
    {
        TransportViewBase[] sleepers = [.. fleet.GetIdleEntities()];
        if (sleepers.Length == 0) return false;
        last = last + 1 < sleepers.Length ? last + 1 : 0;
        routines.Run(_flight.To(_camera, sleepers[last].Pose.LocalPosition + Offset, FlightSeconds, Ease.InOut));
        return true;
    }
}
