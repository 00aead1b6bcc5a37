using System.Numerics;
using System.Runtime.InteropServices;

namespace Velmora.Engine;

/// <summary>One small model on its way through the world.</summary>
public struct Particle
{
    public Vector3 Position, Speed;
    public float Age, Size, Yaw;
}

/// <summary>Sends out the particles of an effect while it is shown and not stopped. What has left it goes its own way.</summary>
public sealed class ParticleEmitter : MovingComponent
{
    private static readonly List<ParticleEmitter> All = [];

    [SceneData] private bool _stopped;
    private readonly List<Particle> _particles = [];
    private Random _chance = new();
    private double _roundLeft, _owed;
    private bool _isOver, _isFirst;

    /// <summary>Those that are to be drawn.</summary>
    public static IReadOnlyList<ParticleEmitter> Shown => All;

    /// <summary>Name of a <see cref="ParticleEffect"/>.</summary>
    [field: SceneData] public string Effect { get; set; } = "";

    /// <summary>Multiplied with the particles' own colours.</summary>
    [field: SceneData] public Colour Colour { get; set; } = Colour.White;

    /// <summary>Whether new ones appear while it plays.</summary>
    [field: SceneData] public bool Emits { get; set; } = true;

    /// <summary>Seconds from round to round; 0 for the effect's own.</summary>
    [field: SceneData] public float Round { get; set; }

    public bool IsPlaying => Running && !_stopped && !_isOver;

    /// <summary>What each particle looks like.</summary>
    public string Model => ParticleEffects.Find(Effect)?.Model ?? "";

    public ReadOnlySpan<Particle> Particles => CollectionsMarshal.AsSpan(_particles);

    /// <summary>Begins a new round, now or when it is shown.</summary>
    public void Play()
    {
        _stopped = false;
        _isOver = false;
        _isFirst = true;
        _roundLeft = 0;
        _owed = 0;
        StartNow();
    }

    /// <summary>Sends out nothing more; what is on its way goes on.</summary>
    public void Stop() => _stopped = true;

    protected internal override void OnEnable()
    {
        base.OnEnable();
        All.Add(this);
        _chance = new Random(Object.Id);
        if (!_stopped) Play();
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        All.Remove(this);
        _particles.Clear();
    }

    private protected override void Advance(double seconds)
    {
        if (ParticleEffects.Find(Effect) is not { } effect) return;
        Move(effect, (float)seconds);
        if (!IsPlaying) return;

        _owed += effect.Rate * seconds;
        for (_roundLeft -= seconds; _roundLeft <= 0; _roundLeft += Math.Max(Round > 0 ? Round : effect.Round, Clock.StepLength))
        {
            _isOver = !_isFirst && !effect.Loops;
            if (_isOver) return;
            _isFirst = false;
            _owed += effect.Burst;
        }
        for (; _owed >= 1; _owed--)
            if (Emits) _particles.Add(New(effect));
    }

    private void Move(ParticleEffect effect, float seconds)
    {
        _particles.RemoveAll(static particle => particle.Age >= 1);
        foreach (ref var particle in CollectionsMarshal.AsSpan(_particles))
        {
            particle.Age += seconds / effect.Life;
            particle.Speed += effect.Pull * seconds;
            particle.Position += particle.Speed * seconds;
            particle.Yaw += effect.Spin * seconds;
            particle.Size = effect.Size.At(particle.Age);
        }
    }

    private Particle New(ParticleEffect effect)
    {
        float around = _chance.NextSingle() * MathF.Tau, far = MathF.Sqrt(_chance.NextSingle());
        var side = new Vector3(MathF.Cos(around), 0, MathF.Sin(around)) * far;
        float lean = float.DegreesToRadians(effect.Spread) * far;
        var way = Vector3.Normalize(side + Vector3.UnitY * 1e-6f) * MathF.Sin(lean) + Vector3.UnitY * MathF.Cos(lean);
        return new Particle
        {
            Position = Pose.ToWorld(side * effect.Radius),
            Speed = Vector3.Transform(way, Pose.Rotation) * effect.Speed,
            Yaw = effect.Yaw ?? _chance.NextSingle() * 360,
        };
    }
}
