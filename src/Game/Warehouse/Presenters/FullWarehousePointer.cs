using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Points at the warehouse while it is nearly full. Once it has been quite full for a while, a sign over it says so.</summary>
internal sealed class FullWarehousePointer(WarehouseView place, WarehouseStock stock)
{
    private const float Ahead = 100, FlightSeconds = .7f;

    /// <summary>Seconds in which a loader may still make room.</summary>
    private const double Patience = 10;

    [Inject] private PointerButton _pointer = null!;
    [Inject] private MainCameraView _eye = null!;
    [Inject] private ICamera _camera = null!;
    [Inject] private IWarehouseWindow _window = null!;
    [Inject] private ICurrentLocation _location = null!;
    [Inject] private IWelcomeReward _welcome = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;

    private double? _fullSince;

    private bool IsFull => stock.TotalCapacity - stock.CurrentLoadWeight < 1;

    public void Init() => _pointer.RegisterBehaviour(new FactoryPointerBehaviour(OnClick));

    public void Tick()
    {
        _fullSince = IsFull ? _fullSince ?? Clock.Time : null;
        place.Full.SetActiveOptimize(Clock.Time - _fullSince >= Patience && !_tutorial.IsShowingTutorial);

        bool inFactory = _location.CurrentLocation == GameLocation.Factory;
        if (inFactory) _pointer.SwitchBehaviour<FactoryPointerBehaviour>();
        else _pointer.SwitchBehaviour<ParkPointerBehaviour>();

        if (inFactory && !_welcome.IsWindowActive && stock.CurrentLoadPercent >= WarehouseStock.NearlyFull)
            _pointer.Setup(_eye.Camera, _eye.Camera.Pose.Position + _eye.Camera.Pose.Forward * Ahead, place.Pose.Position);
        else if (inFactory) _pointer.SetActiveOptimize(false);
    }

    /// <summary>The first click brings the warehouse into sight, the next one opens it.</summary>
    private void OnClick()
    {
        if (_tutorial.IsShowingTutorial) return;
        if (_pointer.AnimatorEnabled) _window.OpenWindow();
        else _camera.SetPositionSmooth(place.CameraPosition, FlightSeconds);
    }
}
