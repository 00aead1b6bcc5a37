using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The car on the ring. However far a movement leads, it takes the same time.</summary>
public sealed class DiceGameCar : Component
{
    private const float BaseStepDuration = 1.3f, FastStepDuration = .6f;

    /// <summary>The share of a movement after which its end is heard.</summary>
    private const float Braking = .85f;

    private static readonly AnimatorPlan Motion = new AnimatorPlan()
        .State("rest", new Clip("rest", 1).On("body").Y(0, 0).TurnX(0, 0))
        .State("back", new Clip("back", .6).With(Ease.InOut).On("body").TurnX(0, 12, -4, 0)).FromAny("back").To("rest")
        .State("gift", new Clip("gift", .7).With(Ease.InOut).On("body").Y(0, 5, 0, 1.5, 0)).FromAny("gift").To("rest");

    private DiceSounds _sounds = null!;
    private Animator _animator = null!;
    private SceneObject _nitroFX = null!;
    private float _start, _target, _elapsedTime, _currentStepDuration;
    private bool _soundWas;

    /// <summary>In sectors from the middle of the start; it counts on over laps.</summary>
    public float Place { get; private set; }

    /// <summary>The one on which it stands.</summary>
    public int Sector => (int)Place % DiceMove.SectorCount;

    public bool IsMoving { get; private set; }

    public static DiceGameCar Build(SceneObject board, DiceSounds sounds)
    {
        var root = new SceneObject("car", board);
        var body = new SceneObject("body", root);
        body.Add(new ModelView { Model = "dice/car", Use = ModelUse.Working });
        var nitro = new SceneObject("nitro", body);
        (nitro.Pose.LocalPosition, nitro.Pose.LocalAngles) = (new Vector3(0, 3, -6), new Vector3(-70, 0, 0));
        nitro.Pose.LocalScale = new Vector3(2);
        nitro.Add(new ParticleEmitter { Effect = "nitro" });
        return root.Add(new DiceGameCar { _sounds = sounds, _nitroFX = nitro, _animator = root.Add(new Animator { Plan = Motion }) });
    }

    /// <summary>Ends its movement, if it is in one.</summary>
    public void SetPositionToSector(int sector)
    {
        IsMoving = false;
        MoveTo(sector);
    }

    /// <param name="sectors">Negative to reverse.</param>
    public void Step(int sectors, bool fastAnimations)
    {
        (_start, _target) = (Place, Place + sectors);
        (_elapsedTime, _currentStepDuration) = (0, fastAnimations ? FastStepDuration : BaseStepDuration);
        (IsMoving, _soundWas) = (true, false);
        if (sectors < 0) _animator.SetTrigger("back");
        _sounds.CallSound2(AudioController.DiceGameSlotsRatchetTrigger);
    }

    public void RewardAnimation() => _animator.SetTrigger("gift");

    public void SetNitroFXActive(bool state) => _nitroFX.SetActive(state);

    protected override void OnFrame()
    {
        if (!IsMoving) return;
        _elapsedTime += Clock.Delta;
        float share = MathF.Min(1, _elapsedTime / _currentStepDuration);
        if (share >= Braking && !_soundWas) Brake();
        IsMoving = share < 1;
        MoveTo(IsMoving ? float.Lerp(_start, _target, Ease.InOut.At(share)) : _target);
    }

    private void Brake()
    {
        _soundWas = true;
        _sounds.CallSound(AudioController.DiceGameSlotsStopTrigger);
        _sounds.StopSound2(AudioController.DiceGameSlotsRatchetTrigger);
    }

    private void MoveTo(float place)
    {
        Place = place;
        Pose.LocalPosition = DiceGameCircle.PointAt(place) + Vector3.UnitY * (DiceGameCircle.SectorTop + DiceGameCircle.SectorRiseHeight);
        Pose.LocalAngles = new Vector3(0, DiceGameCircle.YawAt(place) - 90, 0);
    }
}
