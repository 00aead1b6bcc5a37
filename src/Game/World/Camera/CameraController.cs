/*
 * Turns fingers' moves and the wishes of features into the place and size of the location's
 * camera. The wanted position and zoom live in one CameraMotion: methods change it, LateTick
 * copies the position to the moving object, and ShowZoom copies the size at once. AcquireDatabase
 * has to run before Init, which reads the saved cheat. While a panel is open, swipes go to
 * WindowSwipe instead. The switching methods at the end give the screen to another camera and take
 * it back.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Moves the camera over the location as fingers and features ask. Behind a window, and during a lesson, it stays where it is.</summary>
public sealed class CameraController(CityEventType city, Component routines) :
    IInit, ILateTick, IDatabaseUser, ICamera, ICameraZoomListener, IGetCameraZoomInterval, IGetCameraInstance, ICameraSwitcher
{
    /// <summary>The share of the screen's width from which on a finger's way over a window is a swipe.</summary>
    private const float LeastSwipe = .2f;

    /// <summary>Over the location's camera.</summary>
    private const float FrontDepth = 2;

    private static readonly (float Farthest, float Nearest) CheatZoomInterval = (666, 1);

    [Inject] private IParkCityState _parkCity = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private MainCameraView? _mainCamera = null;

    private readonly CameraMotion _motion = new(Screen.DotsPerInch) { Bounds = CameraBounds.Of(city), ZoomInterval = ZoomIntervalOf(city) };
    private readonly WindowSwipe _windowSwipe = new(Screen.Width * LeastSwipe);
    private readonly Listeners _onZoom = new();
    private DbValue<bool> _cheatZoom = null!;
    private readonly CameraFlight _flight = new();
    /// <summary>
    /// Set by SetPosition and cleared by StopSwipe, so a finger that is down while a feature moves
    /// the camera cannot drag it away until the swipe ends.
    /// </summary>
    private bool _swipeLocked;

    public MainCameraView? MainCamera => _mainCamera;

    public float CurrentZoom => _motion.CurrentZoom;

    public void AcquireDatabase(IDataBase db) => _cheatZoom = new DbValue<bool>(db, "cheatZoom", false, SaveType.CityIndependent);

    public void Init()
    {
        _cheats.RegisterTab(new CheatTab("General", new ToggleCheatItem("Cheat zoom", SetCheatZoom, Colour.Black, _cheatZoom.Value)));
        _parkCity.AddOnParkActiveStateChangedListener(OnParkCityStateChanged);
        // Before SetZoom below, which starts from the farthest end of whichever interval holds.
        if (_cheatZoom.Value) _motion.ZoomInterval = CheatZoomInterval;
        // The motion starts from where the camera stands; otherwise the first LateTick would move
        // it to the motion's own first position.
        _motion.DesiredPosition = GetMovingObjectPosition();
        SetZoom(_motion.ZoomInterval.Farthest);
        Billboard.Camera = _mainCamera?.Camera;
        // Look gets false only for a full-screen window without the dark background; no panel at
        // all gives true.
        ViewHolder.OnFarPanelChange += panel => _mainCamera?.Look(panel is not { IsFullScreenWindow: true, UseDarkBackground: false });
    }

    public void LateTick()
    {
        if (_mainCamera is not null && !_tutorial.IsShowingTutorial) _mainCamera.MovingObject.Pose.LocalPosition = _motion.DesiredPosition;
    }

    // ---------- fingers ----------

    public bool Swipe(Vector2 delta)
    {
        // A locked swipe answers true and moves nothing; one that goes to the location answers
        // false.
        if (_swipeLocked) return true;
        if (ViewHolder.CurrentPanel is { } window)
        {
            _motion.Halt();
            return _windowSwipe.Move(_motion.Scaled(delta), window);
        }
        _motion.Swipe(delta, GetMovingObjectPosition());
        return false;
    }

    public void StopSwipe()
    {
        _windowSwipe.Clear();
        _swipeLocked = false;
        if (ViewHolder.CurrentPanel is null) _motion.StopSwipe(GetMovingObjectPosition());
    }

    public void Zoom(float amount)
    {
        if (_tutorial.IsShowingTutorial || ViewHolder.CurrentPanel is not null) return;
        _motion.Zoom(amount);
        ShowZoom();
        _onZoom.Raise();
        Swipe(Vector2.Zero);
    }

    public void SetZoomListener(Action listener) => _onZoom.Add(listener);

    public (float Farthest, float Nearest) GetZoomInterval() => _motion.ZoomInterval;

    // ---------- features ----------

    public void SetZoom(float size)
    {
        // Unlike Zoom, this also works behind a window or in a lesson, and does not tell the zoom
        // listeners.
        _motion.SetZoom(size);
        ShowZoom();
    }

    public Vector3 GetMovingObjectPosition() => _mainCamera?.CurrentPosition ?? Vector3.Zero;

    public void SetPosition(Vector3 position)
    {
        _swipeLocked = true;
        _motion.Halt();
        _motion.SetPosition(position);
        // Written at once, since LateTick does nothing during a lesson and CameraFlight reads the
        // position back right after setting it.
        if (_mainCamera is not null) _mainCamera.MovingObject.Pose.LocalPosition = _motion.DesiredPosition;
    }

    public void HeadFor(Vector3 position, float zoom, double seconds)
    {
        if (_mainCamera is not { Camera: { } camera }) return;
        // The camera stands apart from the object that moves it, so its own position is shifted by
        // the way still to go. With the object at x 10, a reachable target at 30 and the camera at
        // 5, it heads for 25.
        camera.HeadFor(camera.Pose.Position + _motion.Reachable(position, zoom) - GetMovingObjectPosition(), zoom, seconds);
    }

    public void SetPositionSmooth(Vector3 position, float time, Action? callback = null)
    {
        // A request during a flight is dropped together with its callback. The callback is also
        // left out when something else moves the camera on the way.
        if (!_flight.IsUnderWay) routines.Run(_flight.To(this, position, time, Ease.Linear, callback));
    }

    private void ShowZoom()
    {
        if (_mainCamera is not null) _mainCamera.Camera.Size = _motion.CurrentZoom;
    }

    // ---------- places ----------

    private void OnParkCityStateChanged(bool isActive)
    {
        if (_mainCamera is null) return;
        var (root, start) = isActive ? MainCameraView.Park : MainCameraView.City;
        // The bounds change before SetPosition, so that the motion already has those of the new
        // place when it gets the start.
        _motion.Bounds = isActive ? CameraBounds.Park : CameraBounds.Of(city);
        _mainCamera.Pose.LocalPosition = root;
        SetPosition(start);
    }

    private void SetCheatZoom(bool value)
    {
        _cheatZoom.Save(value);
        _motion.ZoomInterval = value ? CheatZoomInterval : ZoomIntervalOf(city);
    }

    private static (float Farthest, float Nearest) ZoomIntervalOf(CityEventType city) =>
        (city == CityEventType.None ? CameraMotion.MinZoom : CityPlan.FarthestZoom, CameraMotion.MaxZoom);

    // ---------- switching cameras ----------

    public void SwitchToLootboxCamera(bool state) => Show(ViewHolder.GetView<LootboxCameraView>()!, state);

    public void SwitchToMiniGame(bool state) => Replace(ViewHolder.GetView<MiniGameCameraView>()!, state);

    public void SwitchToDiceGameCamera(bool state)
    {
        Replace(ViewHolder.GetView<DiceGameCamera>()!, state);
        ViewHolder.GetView<EventSkyBackground>()?.SwitchCam(state);
    }

    /// <summary>A game within the game takes the player's eyes, ears and fingers from the location.</summary>
    private void Replace(BaseCameraView other, bool state)
    {
        Show(other, state);
        // The location is not drawn meanwhile. The lootbox goes through Show alone, so there the
        // location's camera stays on, with the other in front.
        _mainCamera!.Camera.Enabled = !state;
        ViewHolder.GetView<InputView>()!.Object.SetActive(!state);
        var ears = ViewHolder.GetView<SingleAudioListener>()!;
        ears.Object.SetParent(state ? other.Camera.Object : _mainCamera.MovingObject);
        // The listener has a new parent by now; zero puts it right at the camera or moving object,
        // without an offset.
        ears.Pose.LocalPosition = Vector3.Zero;
    }

    private static void Show(BaseCameraView other, bool state)
    {
        other.Camera.Enabled = state;
        other.Camera.Depth = FrontDepth;
        ViewHolder.GetView<PanelHolder>()!.SetActiveTrulyAllHUDButtons(!state);
    }
}
