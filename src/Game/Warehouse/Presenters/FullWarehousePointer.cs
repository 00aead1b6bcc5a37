namespace Velmora.Game;

/// <summary>Points at the warehouse while it is nearly full.</summary>
internal sealed class FullWarehousePointer(
    PointerButton pointer, MainCameraView eye, WarehouseView place, WarehouseStock stock, IEnableWindow window, ICamera camera,
    ICurrentLocation location, IWelcomeReward welcome, ITutorialBehaviour tutorial)
{
    private const float Ahead = 100, FlightSeconds = .7f;

    public void Init() => pointer.RegisterBehaviour(new FactoryPointerBehaviour(OnClick));

    public void Tick()
    {
        bool inFactory = location.CurrentLocation == GameLocation.Factory;
        if (inFactory) pointer.SwitchBehaviour<FactoryPointerBehaviour>();
        else pointer.SwitchBehaviour<ParkPointerBehaviour>();

        if (inFactory && !welcome.IsWindowActive && stock.CurrentLoadPercent >= WarehouseStock.NearlyFull)
            pointer.Setup(eye.Camera, eye.Camera.Pose.Position + eye.Camera.Pose.Forward * Ahead, place.Pose.Position);
        else if (inFactory) pointer.SetActiveOptimize(false);
    }

    /// <summary>The first click brings the warehouse into sight, the next one opens it.</summary>
    private void OnClick()
    {
        if (tutorial.IsShowingTutorial) return;
        if (pointer.AnimatorEnabled) window.OpenWindow();
        else camera.SetPositionSmooth(place.CameraPosition, FlightSeconds);
    }
}
