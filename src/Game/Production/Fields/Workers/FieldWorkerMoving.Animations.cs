using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How he moves, what can be heard of it, and the water.</summary>
public sealed partial class FieldWorkerMoving
{
    private const string Dissolve = "_Dissolve", HarvestProcess = "HarvestProcess", WateringProcess = "WateringProcess";

    /// <summary>Seconds in which the water begins, and in which it ends.</summary>
    private const float WaterTime = .5f;

    private static readonly int Idle = Animator.Id("idle"), Idle2 = Animator.Id("idle2"), Walk = Animator.Id("walk"), Work = Animator.Id("work"),
        BackOff = Animator.Id("back_off");

    private static readonly int[] States = [Idle, Idle2, Walk, Work, BackOff];

    [SceneData] private Animator _animator = null!;

    /// <summary>Only there while a picker works.</summary>
    [SceneData] private SceneObject? _pickerForceField;

    [SceneData] private ModelView? _watererWaterRenderer;

    private bool _isBackedOff, _watererEnding;
    private float _watererT;

    public void AnimationWork(float speed)
    {
        Show(Work, speed);
        _pickerForceField?.SetActive(true);
        (_watererT, _watererEnding) = (0, false);
        if (_isPicker) AudioController.CallTriggerAt("HarvestStart", _audioSource);
        AudioController.CallTriggerAt(_isPicker ? HarvestProcess : WateringProcess, _audioSource);
    }

    /// <summary>The work is nearly done. Called again and again until it is.</summary>
    public void AnimationBackOff()
    {
        if (_isPicker) Show(BackOff);
        else if (!_watererEnding) (_watererT, _watererEnding) = (0, true);
        if (_isBackedOff) return;
        _isBackedOff = true;
        AudioController.StopTriggerAt(_isPicker ? HarvestProcess : WateringProcess, _audioSource);
        if (_isPicker) AudioController.CallTriggerAt("HarvestEnd", _audioSource);
    }

    public void AnimationIdle() => Show(_isPicker && Chance.Shared.Value >= .5f ? Idle2 : Idle);

    private void AnimationWalk()
    {
        _isBackedOff = false;
        Show(Walk);
    }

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
