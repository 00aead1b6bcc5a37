using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The helicopter that brings boxes of berries: it comes when called, waits on its pad, and flies off again.</summary>
public sealed partial class HelicopterAnimations : Component
{
    private static readonly int ArriveAnimationTrigger = Animator.Id("arrive"), DepartAnimationTrigger = Animator.Id("depart");

    private Animator anim = null!;
    private Action? _arrivedCallback, _departedCallback;

    /// <summary>Shows so many boxes on board, as far as there are any.</summary>
    public void SetBoxCount(int count)
    {
        foreach (var (number, box) in _berryBoxes.Index()) box.SetActive(number < count);
    }

    /// <param name="callback">Called once, when it stands; a later call of this takes its place.</param>
    public void Arrive(Action? callback)
    {
        anim.SetTrigger(ArriveAnimationTrigger);
        _arrivedCallback = callback;
        AudioController.CallTriggerAt(AudioController.HelicopterTrigger, _audioSource);
    }

    /// <param name="callback">Called once, when it is out of sight.</param>
    public void Depart(Action? callback)
    {
        anim.SetTrigger(DepartAnimationTrigger);
        _departedCallback = callback;
    }

    /// <summary>1 lets the pilot fly, 0 wait.</summary>
    public void setDriverAnim(int state)
    {
        if (state is 0 or 1) _driver?.Set("isMoving", state == 1);
    }

    protected override void OnCreate()
    {
        anim = Get<Animator>()!;
        SetBoxCount(0);
        anim.Behaviour<HelicopterArriveAnimationState>()!.SetStateExitCallback(OnHelicopterArrived);
        anim.Behaviour<HelicopterDepartAnimationState>()!.SetStateExitCallback(OnHelicopterDeparted);
    }

    /// <summary>Runs the arrival's callback once, however often the helicopter was called.</summary>
    private void OnHelicopterArrived() => End(ArriveAnimationTrigger, ref _arrivedCallback);

    private void OnHelicopterDeparted() => End(DepartAnimationTrigger, ref _departedCallback);

    private void End(int trigger, ref Action? callback)
    {
        anim.ResetTrigger(trigger);
        var ended = callback;
        callback = null;
        ended?.Invoke();
    }
}
