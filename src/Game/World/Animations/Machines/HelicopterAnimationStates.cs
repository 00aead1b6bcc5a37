using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells each time when a flight is over.</summary>
public abstract class HelicopterAnimationState : StateBehaviour
{
    private Action? _stateExitCallback;

    public void SetStateExitCallback(Action callback) => _stateExitCallback = callback;

    protected override void OnLeave(Animator animator) => _stateExitCallback?.Invoke();
}

/// <summary>The flight to the pad.</summary>
public sealed class HelicopterArriveAnimationState : HelicopterAnimationState;

/// <summary>The flight away from it.</summary>
public sealed class HelicopterDepartAnimationState : HelicopterAnimationState;
