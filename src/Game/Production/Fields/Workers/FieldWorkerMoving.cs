using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A field worker as he is seen: walks to a bush, turns to it and works.</summary>
public sealed partial class FieldWorkerMoving : Component
{
    /// <summary>So near to where he was sent, along x and along z, he has arrived.</summary>
    private const float Near = .01f;

    private const string Dissolve = "_Dissolve";

    /// <summary>Seconds in which the water begins, and in which it ends.</summary>
    private const float WaterTime = .5f;

    private static readonly int Idle = Animator.Id("idle"), Idle2 = Animator.Id("idle2"), Walk = Animator.Id("walk"), Work = Animator.Id("work"),
        BackOff = Animator.Id("back_off");

    private static readonly int[] States = [Idle, Idle2, Walk, Work, BackOff];

    [SceneData] private Animator _animator = null!;

    /// <summary>Only there while a picker works.</summary>
    [SceneData] private SceneObject? _pickerForceField;

    [SceneData] private ModelView? _watererWaterRenderer;

    [SceneData] private Walker? _navMeshAgent;
    [SceneData] private CityAudioSource _audioSource = null!;

    private Pose _destination = null!, _berry = null!;
    private bool _isPicker, _isMoving, _isWork;
    private bool _isBackedOff, _watererEnding;
    private float _animationSpeed = 1, _watererT;

    private event Action? OnBushEvent;

    /// <summary>Called right after the worker was made.</summary>
    public void Init(bool isPicker)
    {
        _isPicker = isPicker;
        if (!isPicker) _watererWaterRenderer!.OwnMaterial[Dissolve] = 0;
    }

    /// <summary>Sends the worker to a point; false when he cannot go there.</summary>
    /// <param name="callback">Called when he arrives.</param>
    /// <param name="faceTo">What he turns to then.</param>
    /// <param name="speed">How fast a picker works there.</param>
    public bool SetDestination(Pose destination, Action callback, Pose faceTo, float speed)
    {
        if (_navMeshAgent is null || !_navMeshAgent.SetDestination(destination.Position)) return false;
        _destination = destination;
        _berry = faceTo;
        (_isMoving, _isWork) = (true, false);
        if (_isPicker) _animationSpeed = speed;
        _animator.Rebind();
        AnimationWalk();
        OnBushEvent += callback;
        return true;
    }

    public void AnimationWork(float speed)
    {
        Show(Work, speed);
        _pickerForceField?.SetActive(true);
        (_watererT, _watererEnding) = (0, false);
        if (_isPicker) AudioController.CallTriggerAt(AudioController.HarvestStartTrigger, _audioSource);
        AudioController.CallTriggerAt(_isPicker ? AudioController.HarvestProcessTrigger : AudioController.WateringProcessTrigger, _audioSource);
    }

    /// <summary>The work is nearly done. Called again and again until it is.</summary>
    public void AnimationBackOff()
    {
        if (_isPicker) Show(BackOff);
        else if (!_watererEnding) (_watererT, _watererEnding) = (0, true);
        if (_isBackedOff) return;
        _isBackedOff = true;
        StopWorkSound();
        if (_isPicker) AudioController.CallTriggerAt(AudioController.HarvestEndTrigger, _audioSource);
    }

    public void AnimationIdle()
    {
        // Work that ends while the game is minimised has had no last second.
        StopWorkSound();
        Show(_isPicker && Chance.Shared.Value >= .5f ? Idle2 : Idle);
    }

    protected override void OnFrame()
    {
        if (_isMoving && HasArrived()) Arrive();
        else if (_isWork) Pose.LookAlong(_destination.Forward);
        if (_isWork && !_isPicker) ShowWater();
    }

    private bool HasArrived()
    {
        var way = Pose.Position - _navMeshAgent!.Destination;
        return MathF.Abs(way.X) <= Near && MathF.Abs(way.Z) <= Near;
    }

    private void Arrive()
    {
        (var arrived, OnBushEvent) = (OnBushEvent, null);
        arrived?.Invoke();
        (_isMoving, _isWork) = (false, true);
        Pose.LookAlong((_berry.Position - Pose.Position) with { Y = 0 });
        AnimationWork(_animationSpeed);
    }

    private void AnimationWalk()
    {
        _isBackedOff = false;
        Show(Walk);
    }

    private void StopWorkSound() =>
        AudioController.StopTriggerAt(_isPicker ? AudioController.HarvestProcessTrigger : AudioController.WateringProcessTrigger, _audioSource);

    private void Show(int shown, float speed = 1)
    {
        _animator.Speed = speed;
        foreach (int state in States) _animator.Set(state, state == shown);
        _pickerForceField?.SetActive(false);
    }

    private void ShowWater()
    {
        _watererT += Clock.Delta;
        float share = Math.Clamp(_watererT / WaterTime, 0, 1);
        _watererWaterRenderer!.OwnMaterial[Dissolve] = _watererEnding ? 1 - share : share;
    }
}
