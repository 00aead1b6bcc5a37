using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Points at the warehouse while it is nearly full.</summary>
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

    public void Init() => _pointer.RegisterBehaviour(new FactoryPointerBehaviour(OnClick));

    public void Tick()
    {
        bool inFactory = _location.CurrentLocation == GameLocation.Factory;
        if (inFactory) _pointer.SwitchBehaviour<FactoryPointerBehaviour>();
        else _pointer.SwitchBehaviour<ParkPointerBehaviour>();

        if (inFactory && !_welcome.IsWindowActive && stock.CurrentLoadPercent >= WarehouseStock.NearlyFull)
            _pointer.Setup(_eye.Camera, _eye.Camera.Pose.Position + _eye.Camera.Pose.Forward * Ahead, place.Hall + Vector3.UnitY * Roof);
        else if (inFactory) _pointer.SetActiveOptimize(false);
    }

    /// <summary>The first click brings the warehouse into sight, the next one opens it.</summary>
    private void OnClick()
    {
        if (_tutorial.IsShowingTutorial) return;
        if (_pointer.AnimatorEnabled) _window.OpenWindow();
        else _camera.SetPositionSmooth(MainCameraView.Facing(place.Hall), FlightSeconds);
    }
}
