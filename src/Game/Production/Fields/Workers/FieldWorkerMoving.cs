using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A field worker as he is seen: walks to a bush, turns to it and works.</summary>
public sealed partial class FieldWorkerMoving : Component
{
    /// <summary>So near to where he was sent, along x and along z, he has arrived.</summary>
    private const float Near = .01f;

    [SceneData] private Walker? _navMeshAgent;
    [SceneData] private CityAudioSource _audioSource = null!;

    private Pose _destination = null!, _berry = null!;
    private bool _isPicker, _isMoving, _isWork;
    private float _animationSpeed = 1;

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
        (_destination, _berry, _isMoving, _isWork) = (destination, faceTo, true, false);
        if (_isPicker) _animationSpeed = speed;
        _animator.Rebind();
        AnimationWalk();
        OnBushEvent += callback;
        return true;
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
}
