using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A manager who comes, stands at a building with a mood over the head, and goes.</summary>
public sealed class ManagerAnimations : Component
{
    private const string Building = "building", Remove = "remove";

    /// <summary>What particles rise along, however the manager leans.</summary>
    private static readonly Vector3 _up_angle = Vector3.Zero;

    [SceneData] public SceneObject _renderer = null!;

    /// <summary>What the manager holds.</summary>
    [SceneData] public List<SceneObject> _additional_objects = [];

    [SceneData] public ParticleEmitter? _particles_obj;

    /// <summary>Least and most seconds from mood to mood.</summary>
    [SceneData] public Vector2 _duration_range = new(5, 12);

    private bool _isDisapearing;

    public void Appear()
    {
        _isDisapearing = false;
        SetShown(true);
        SetAdditionalActive(true);
        Get<Animator>()!.SetTrigger(Building);
    }

    public void Disappear()
    {
        _isDisapearing = true;
        Get<Animator>()!.SetTrigger(Remove);
    }

    public void SetShown(bool value) => _renderer.SetActive(value);

    public void SetAdditionalActive(bool value)
    {
        foreach (var thing in _additional_objects) thing.SetActive(value);
    }

    public void SetParticleDurationRandom()
    {
        if (_particles_obj is null) return;
        _particles_obj.Round = Chance.Shared.Range(_duration_range.X, _duration_range.Y);
        _particles_obj.Play();
    }

    protected override void OnStart() => SetParticleDurationRandom();

    protected override void OnFrame()
    {
        if (_isDisapearing && Get<Animator>() is { State: Remove, Progress: >= .99 })
        {
            _isDisapearing = false;
            SetShown(false);
            SetAdditionalActive(false);
        }
        else if (_particles_obj is not null) _particles_obj.Pose.Angles = _up_angle;
    }
}
