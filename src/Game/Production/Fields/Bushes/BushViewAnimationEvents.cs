using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells when a growing tree is at its smallest, so that its looks can change unnoticed.</summary>
public sealed class BushViewAnimationEvents : Component
{
    private event Action? _callback;

    public void SetAnimationEventCallback(Action callback) => _callback += callback;

    public void ResetAnimationEventCallback(Action callback) => _callback -= callback;

    /// <summary>Called by the clips.</summary>
    public void AnimationEventFired() => _callback?.Invoke();
}
