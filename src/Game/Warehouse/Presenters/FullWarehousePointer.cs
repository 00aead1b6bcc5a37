using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Points at the warehouse while it is nearly full. Once nothing more fits in, the machines stop: then the pointer says so, and so do windows.
/// </summary>
internal sealed class FullWarehousePointer(WarehouseView place, WarehouseStock stock)
{
    private const float Ahead = 100, FlightSeconds = .7f;

    /// <summary>How high the pointer stands, so that it hides nothing that drives up to the doors.</summary>
    private const float Roof = 9;

    [Inject] private PointerButton _pointer = null!;
    [Inject] private MainCameraView _eye = null!;
    [Inject] private ICamera _camera = null!;
    [Inject] private IWarehouseWindow _window = null!;
    [Inject] private ICurrentLocation _location = null!;
    [Inject] private IWelcomeReward _welcome = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;

    private readonly StandstillWarning _warning =
        EntryPoint.DirectInject(new StandstillWarning(Standstill.FullWarehouse, typeof(WarehouseUiView)));

    public void Init()
    {
        _pointer.RegisterBehaviour(new FactoryPointerBehaviour(OnClick));
        _warning.Init("empty.hud.SnO", _window.OpenWindow);
    }

    public void Tick()
    {
        bool inFactory = _location.CurrentLocation == GameLocation.Factory;
        if (inFactory) _pointer.SwitchBehaviour<FactoryPointerBehaviour>();
        else _pointer.SwitchBehaviour<ParkPointerBehaviour>();

        if (inFactory && !_welcome.IsWindowActive && stock.CurrentLoadPercent >= WarehouseStock.NearlyFull)
            _pointer.Setup(_eye.Camera, _eye.Camera.Pose.Position + _eye.Camera.Pose.Forward * Ahead, place.Hall + Vector3.UnitY * Roof);
        else if (inFactory) _pointer.SetActiveOptimize(false);

        _pointer.SaysFull = inFactory && stock.IsFull;
        _warning.Tick(stock.IsFull);
    }

    /// <summary>The first click brings the warehouse into sight, the next one opens it.</summary>
    private void OnClick()
    {
        if (_tutorial.IsShowingTutorial) return;
        if (_pointer.AnimatorEnabled) _window.OpenWindow();
        else _camera.SetPositionSmooth(MainCameraView.Facing(place.Hall), FlightSeconds);
    }
}
