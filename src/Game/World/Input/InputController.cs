using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Finds out what the player's fingers mean: one drags the camera or swipes a window, or buys for as long as it rests on a price; two
/// zoom. The back key closes the top window.
/// </summary>
public sealed partial class InputController : IInit, ITick, IGameDataConsumer, ITutorialControlled
{
    [Inject] private ICamera _cameraController = null!;
    [Inject] private IAutoTap _autoTap = null!;
    [Inject] private ITutorialBehaviour _tutorialBehaviour = null!;
    [Inject] private InputView? _inputView = null;

    private Vector2 _lastDownPos, _lastPos;

    /// <summary>One finger moves something; what it moves has had enough of it; two fingers were there since the first came.</summary>
    private bool _canSwipe, _swipeCompleted, _zoomActive;

    public Type ContainerType => typeof(BasicGameDataContainer);

    /// <summary>Games within the game have fingers of their own.</summary>
    private static bool IsOtherGameActive => DiceGameController.IsGameActive || MiniGameController.IsGameActive;

    public void Init() => _inputView?.SubToOnPointerUp(PointerUp);

    public void Tick()
    {
        if (IsOtherGameActive) return;
        if (Keys.WentDown(Key.Escape) && !_autoTap.IsTapping && !_tutorialBehaviour.IsShowingTutorial) ViewHolder.CurrentPanel?.ProcessBackButtonPressed();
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
        foreach (var hit in Pointer.HitAll(at))
            if (hit.Get<AutoTapSoftMoneyButton>() is { IsAutoTapable: true, CanPress: true } button && hit.GetAbove<PanelBase>() == ViewHolder.CurrentPanel)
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
}
