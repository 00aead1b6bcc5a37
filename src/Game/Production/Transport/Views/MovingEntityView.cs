using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Something that drives through the town and is heard where it is.</summary>
public abstract class MovingEntityView : Component
{
    [SceneData] internal CityAudioSource AudioSource = null!;

    /// <summary>Nothing is in the way. Asked once a frame while it drives.</summary>
    public abstract bool CanMove { get; }

    /// <param name="isMoving">It is on a trip; false while it is parked or waits to be loaded by others.</param>
    public abstract void SetAnimationIsMoving(bool isMoving);

    public void PlaySound(string trigger) => AudioController.CallTriggerAt(trigger, AudioSource);

    public void PauseSound(string trigger) => AudioController.StopTriggerAt(trigger, AudioSource);

    public void TruckSoundsOnIdleEnter()
    {
        PauseSound(AudioController.TruckMovingTrigger);
        PlaySound(AudioController.TruckEngineIdleTrigger);
    }

    public void TruckSoundsOnIdleExit()
    {
        PauseSound(AudioController.TruckEngineIdleTrigger);
        PlaySound(AudioController.TruckMovingTrigger);
    }

    public void TruckSoundsOnArrival()
    {
        PlaySound(AudioController.TruckBreakTrigger);
        TruckSoundsOnIdleEnter();
    }

    public void TruckSoundsOnDeparture()
    {
        PlaySound(AudioController.TruckSpeedUpTrigger);
        TruckSoundsOnIdleExit();
    }

    public void ForklifterSoundsOnIdleEnter() => PauseSound(AudioController.ForklifterMovingTrigger);

    public void ForklifterSoundsOnIdleExit() => PlaySound(AudioController.ForklifterMovingTrigger);
}
