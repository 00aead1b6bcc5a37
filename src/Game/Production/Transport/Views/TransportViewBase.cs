using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A vehicle as it is seen: it rocks while it drives, and stops when another is in its way.</summary>
public abstract class TransportViewBase : MovingEntityView
{
    private static readonly int IsMovingAnimatorParameter = Animator.Id("isMoving");
    private static readonly int IsEmptyAnimatorParameter = Animator.Id("isEmpty");
    private static readonly int BounceAnimatorTrigger = Animator.Id("bounce");

    [SceneData] internal Animator _truckAnimator = null!;

    /// <summary>Only forklifts have a lift.</summary>
    [SceneData] internal Animator? _liftAnimator;

    [SceneData] internal SceneObject _nitroFX = null!;

    /// <summary>The ground that it covers, seen from the vehicle: east is to its right, north ahead.</summary>
    [SceneData] internal Patch _outline;

    private RoadUser _roadUser = null!;
    private Vector3 _lastPosition;
    private bool _isRolling;

    public abstract TransportType Type { get; }

    public override bool CanMove => _roadUser.MayDriveOn();

    public override void SetAnimationIsMoving(bool isMoving) => _roadUser.SetOnTrip(isMoving);

    /// <summary>Shows so many boxes or capsules at once, as after a restart.</summary>
    public virtual void SetLoadCount(int count) { }

    /// <summary>Flames, while everything works faster.</summary>
    public void SetNitroState(bool value) => _nitroFX.SetActive(value);

    protected override void OnCreate() => _roadUser = new RoadUser(Pose, _outline);

    protected override void OnDisable() => _roadUser.SetOnTrip(false);

    /// <summary>It looks like driving only while it really gets ahead, not under a crane or in a queue.</summary>
    protected override void OnLate()
    {
        var position = Pose.LocalPosition;
        bool isRolling = position != _lastPosition;
        _lastPosition = position;
        if (isRolling == _isRolling) return;
        _isRolling = isRolling;
        ShowRolling(isRolling);
    }

    protected virtual void ShowRolling(bool isRolling)
    {
        _truckAnimator.Set(IsMovingAnimatorParameter, isRolling);
        _liftAnimator?.Set(IsMovingAnimatorParameter, isRolling);
    }

    protected void ShowEmpty(bool isEmpty) => _liftAnimator?.Set(IsEmptyAnimatorParameter, isEmpty);

    /// <summary>Its springs give under something new.</summary>
    protected void Bounce() => _truckAnimator.SetTrigger(BounceAnimatorTrigger);
}
