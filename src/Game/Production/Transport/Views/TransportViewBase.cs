using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A vehicle as it is seen: it shows whether it drives, sounds like it, and stops when another is in its way.</summary>
[Pending]
public abstract class TransportViewBase : Component
{
    public abstract TransportType Type { get; }

    /// <summary>Nothing is in the way.</summary>
    public bool CanMove => true;

    public virtual void SetAnimationIsMoving(bool isMoving) { }

    /// <summary>Flames, while everything works faster.</summary>
    public void SetNitroState(bool value) { }

    public void PlaySound(string trigger) { }

    public void PauseSound(string trigger) { }

    public void TruckSoundsOnIdleEnter() { }

    public void TruckSoundsOnIdleExit() { }

    public void ForklifterSoundsOnIdleEnter() { }

    public void ForklifterSoundsOnIdleExit() { }
}
