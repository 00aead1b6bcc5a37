using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Finds out what the player's fingers mean: one drags the camera or swipes a window, or buys for as long as it rests on a price; two
/// zoom. The back key closes the top window, or leaves a game within the game.
/// </summary>
public sealed class InputController : IInit, ITick, IGameDataConsumer, IWorldTaps, ITutorialControlled
{
    /// <summary>A finger that moved less is a tap, in square pixels.</summary>
    private const float DeltaDistance = 300;

    private const float RayDistance = 1000;

    [Inject] private ICamera _cameraController = null!;
    [Inject] private IAutoTap _autoTap = null!;
    [Inject] private ITutorialBehaviour _tutorialBehaviour = null!;
    [Inject] private IGetCameraInstance _getCameraInstance = null!;
    [Inject] private InputView? _inputView = null;
    private readonly Dictionary<int, Action<SceneObject>> _listeners = [];

    private Vector2 _lastDownPos, _lastPos;

    /// <summary>One finger moves something; what it moves has had enough of it; two fingers were there since the first came.</summary>
    private bool _canSwipe, _swipeCompleted, _zoomActive;

    /// <summary>What the player has pressed in the world. Before the release it may drive away, or the camera may move.</summary>
    private SceneObject? _pressed;

    public Type ContainerType => typeof(BasicGameDataContainer);

    /// <summary>Games within the game have fingers of their own.</summary>
    private static bool IsOtherGameActive => DiceGameController.IsGameActive || MiniGameController.IsGameActive;

    private static Button?[] ExitsOfOtherGames =>
        [ViewHolder.GetView<DiceGameUILayout>()?.CloseButton, ViewHolder.GetView<MiniGameUILayout>()?.CloseButton];

    public void Init()
    {
        _inputView?.SubToOnPointerDown(position => _pressed = ThingAt(position));
        _inputView?.SubToOnPointerUp(PointerUp);
    }

    public void Tick()
    {
        if (Keys.WentDown(Key.Escape) && !_autoTap.IsTapping && _tutorialBehaviour.CurrentStep == TutorialStep.None) GoBack();
        if (IsOtherGameActive) return;
        var touches = Touches.All;
        if (touches is [var only]) Drag(only);
        else
        {
            if (_canSwipe || touches.Length != 2) _cameraController.StopSwipe();
            _canSwipe = false;
            if (touches is [var one, var other]) Pinch(one, other);
        }
        if (touches is [{ Phase: TouchPhase.Ended }, ..]) _autoTap.OnPointerUp();
    }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    /// <summary>Away with whatever lies on top: what the player has opened on a window comes before that itself.</summary>
    private void GoBack()
    {
        if (TooltipButton.CloseAnswer() || ViewHolder.GetView<CurrencyPanelView>() is { } money && money.TryCloseMenu()) return;
        if (ViewHolder.CurrentPanel is { } window) window.ProcessBackButtonPressed();
        else if (IsOtherGameActive && !ViewHolder.AdActive && !QuietMoment.IsRewardShowing)
            ExitsOfOtherGames.FirstOrDefault(static exit => exit is { IsUsable: true })?.Clicked.Raise();
    }

    private void Drag(Touch touch)
    {
        if (touch.Phase == TouchPhase.Began) (_lastDownPos, _zoomActive, _canSwipe) = (touch.Position, false, false);
        if (!_canSwipe) (_lastPos, _canSwipe, _swipeCompleted) = (touch.Position, true, false);
        if (_swipeCompleted) return;
        _swipeCompleted = _cameraController.Swipe(touch.Position - _lastPos);
        _lastPos = touch.Position;
        if (touch.Phase != TouchPhase.Ended && (BaseButton.PressedNow.Exists() || IsTap(touch.Position))) Hold(touch.Position);
    }

    /// <summary>
    /// Buttons of windows that lie below another one are not meant. Once a purchase has begun, the finger may wander; before that, one that
    /// moves scrolls.
    /// </summary>
    private void Hold(Vector2 at)
    {
        var hits = Pointer.HitAll(at);
        if (hits is [var front, ..] && front.Get<TutorialTapPanel>() is not null) return;
        foreach (var hit in hits)
            if (hit.Get<AutoTapSoftMoneyButton>() is { IsAutoTapable: true, CanPress: true } button
                && hit.GetAbove<PanelBase>() == ViewHolder.CurrentPanel)
            {
                _autoTap.OnTap(button);
                return;
            }
    }

    private void Pinch(Touch one, Touch other)
    {
        _zoomActive = true;
        float before = Vector2.Distance(one.Position - one.Delta, other.Position - other.Delta);
        _cameraController.Zoom(before - Vector2.Distance(one.Position, other.Position));
    }

    // ---------- taps ----------

    /// <summary>The first click of a pair is all that the player wanted. Beside a building's card a click only closes that.</summary>
    private void PointerUp(Vector2 position)
    {
        if (IsOtherGameActive || _zoomActive || Pointer.IsSecondOfPair(_lastDownPos)) return;
        if (ViewHolder.CurrentPanel is BuildingCard card) card.Close();
        else if (ViewHolder.CurrentPanel is null && IsTap(position) && _pressed is { ActiveInScene: true } thing) Tap(thing);
    }

    private SceneObject? ThingAt(Vector2 position) =>
        _getCameraInstance.MainCamera is { } camera ? Picking.Nearest(camera.Camera.RayThrough(position), RayDistance)?.Object : null;

    private bool IsTap(Vector2 end) => Vector2.DistanceSquared(end, _lastDownPos) < DeltaDistance;

    public void Listen(int layer, Action<SceneObject> onTap) => _listeners[layer] = onTap;

    public void Tap(SceneObject target)
    {
        if (IsAllowed(target.Layer)) _listeners.GetValueOrDefault(target.Layer)?.Invoke(target);
    }

    /// <summary>Most of the town waits for the end of a lesson.</summary>
    private bool IsAllowed(int layer) => !_tutorialBehaviour.IsShowingTutorial || layer switch
    {
        TapLayer.Transport or TapLayer.TransportingWindow or TapLayer.Investor or TapLayer.ParkTradePost or TapLayer.ParkDecoration => true,
        TapLayer.Field => _tutorialBehaviour.CurrentStep is TutorialStep.HirePickers or TutorialStep.HireWaterers,
        TapLayer.ManufacturingWindow => _tutorialBehaviour.CurrentStep == TutorialStep.BuyOven,
        TapLayer.Recycling => _tutorialBehaviour.CurrentStep == TutorialStep.UpgradeTank,
        TapLayer.Workshop => _tutorialBehaviour.CurrentStep == TutorialStep.WorkshopConstructionEndStep,
        _ => false,
    };
}
