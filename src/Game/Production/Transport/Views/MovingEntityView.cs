using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Something that drives through the town and is heard where it is.</summary>
public abstract class MovingEntityView : Component
{
    private const string TruckMoving = "TruckMoving", TruckEngineIdle = "TruckEngineIdle", ForklifterMoving = "ForklifterMoving";

    [SceneData] internal CityAudioSource AudioSource = null!;

    /// <summary>Nothing is in the way. Asked once a frame while it drives.</summary>
    public abstract bool CanMove { get; }

    /// <param name="isMoving">It is on a trip; false while it is parked or waits to be loaded by others.</param>
    public abstract void SetAnimationIsMoving(bool isMoving);

    public void PlaySound(string trigger) => AudioController.CallTriggerAt(trigger, AudioSource);

    public void PauseSound(string trigger) => AudioController.StopTriggerAt(trigger, AudioSource);

    public void TruckSoundsOnIdleEnter()
    {
        PauseSound(TruckMoving);
        PlaySound(TruckEngineIdle);
    }

    public void TruckSoundsOnIdleExit()
    {
        PauseSound(TruckEngineIdle);
        PlaySound(TruckMoving);
    }

    public void TruckSoundsOnArrival()
    {
        PlaySound("TruckBreaks");
        TruckSoundsOnIdleEnter();
    }

    public void TruckSoundsOnDeparture()
    {
        PlaySound("TruckSpeedUp");
        TruckSoundsOnIdleExit();
    }

    public void ForklifterSoundsOnIdleEnter() => PauseSound(ForklifterMoving);

    public void ForklifterSoundsOnIdleExit() => PlaySound(ForklifterMoving);
}
