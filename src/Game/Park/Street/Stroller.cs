using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// A person on foot in the park, who walks from place to place or stands and does something. His way takes no
/// notice of others; he only steps aside from it.
/// </summary>
internal sealed class Stroller : Component
{
    public const string Idle = "idle", Talk = "talk_01", Look = "look", Wave = "wave", Cheer = "cheer", Stretch = "stretch";

    private const string Walk = "walk";
    private const int Visitors = 10;
    private const float AdultSize = 1.08f, ChildSize = .82f, TurningSpeed = 420, Blend = .2f;

    /// <summary>Steps a second.</summary>
    private const float SidestepSpeed = 1.1f;

    private static readonly AnimatorPlan Plan = new AnimatorPlan()
        .State(Idle, FigureClips.Stand, loops: true).State(Walk, FigureClips.Walk, loops: true).State(Talk, FigureClips.Steer, loops: true)
        .State(Look, FigureClips.Look, loops: true).State(Wave, FigureClips.Wave, loops: true).State(Cheer, FigureClips.Cheer, loops: true)
        .State(Stretch, FigureClips.Stretch, loops: true);

    private readonly Queue<Vector2> _way = new();
    private Animator _animator = null!;
    private string _action = Idle;
    private Vector2 _sidestep;
    private float _yaw, _wantedYaw, _height;

    /// <summary>On the plan.</summary>
    public Vector2 At { get; private set; }

    /// <summary>Where he last walked to, one step long.</summary>
    public Vector2 Heading { get; private set; }

    public bool IsChild { get; private init; }

    public bool IsWalking => _way.Count > 0;

    /// <summary>He stops on his way.</summary>
    public bool IsHeldUp { get; set; }

    /// <summary>False indoors and on the train.</summary>
    public bool IsSeen { get => _animator.Object.ActiveSelf; set => _animator.Object.SetActive(value); }

    /// <param name="height">Of the ground that he walks on.</param>
    public static Stroller Build(SceneObject parent, string name, int number, float height)
    {
        var person = new SceneObject(name, parent);
        var figure = Figure.Build($"people/visitor.{number % Visitors}", Plan, person);
        var stroller = new Stroller { _animator = figure.Get<Animator>()!, _height = height, IsChild = number % 4 == 3 };
        figure.Pose.LocalScale = new Vector3(stroller.Size);
        return person.Add(stroller);
    }

    /// <summary>He walks towards a place, and is so near already.</summary>
    public bool IsAbout(Vector2 place, float near)
    {
        const float Straight = .7f;
        float distance = Vector2.Distance(At, place);
        return IsWalking && distance < near && Vector2.Dot(Heading, place - At) > distance * Straight;
    }

    public void Warp(Vector2 place)
    {
        _way.Clear();
        MoveTo(place);
    }

    /// <summary>After all the places that he is on his way to.</summary>
    public void WalkOnTo(Vector2 place) => _way.Enqueue(place);

    /// <summary>What he does, and where he looks, whenever he stands.</summary>
    public void Play(string action, Vector2 facing)
    {
        _action = action;
        _wantedYaw = ParkPlan.YawOf(facing);
    }

    /// <summary>Called in every frame; he moves towards so far beside his way.</summary>
    public void StepAside(Vector2 wanted)
    {
        if (wanted == _sidestep) return;
        float way = Vector2.Distance(_sidestep, wanted), most = SidestepSpeed * Clock.Delta;
        _sidestep = way <= most ? wanted : Vector2.Lerp(_sidestep, wanted, most / way);
        MoveTo(At);
    }

    protected override void OnFrame()
    {
        if (IsWalking && !IsHeldUp) Advance(FigureClips.WalkingSpeed * Size / ParkPlan.Step * Clock.Delta);

        float yaw = IsWalking && _way.Peek() != At ? ParkPlan.YawOf(_way.Peek() - At) : _wantedYaw, most = TurningSpeed * Clock.Delta;
        _yaw = (_yaw + Math.Clamp(MathF.IEEERemainder(yaw - _yaw, 360), -most, most)) % 360;
        Pose.LocalAngles = new Vector3(0, _yaw, 0);

        string state = IsHeldUp ? Idle : IsWalking ? Walk : _action;
        if (IsSeen && _animator.State != state) _animator.CrossFade(state, Blend);
    }

    private float Size => IsChild ? ChildSize : AdultSize;

    private void Advance(float steps)
    {
        var at = At;
        while (_way.TryPeek(out var corner))
        {
            float leg = Vector2.Distance(at, corner);
            if (leg > steps)
            {
                Heading = (corner - at) / leg;
                at += Heading * steps;
                break;
            }

            at = _way.Dequeue();
            steps -= leg;
        }

        MoveTo(at);
    }

    private void MoveTo(Vector2 place)
    {
        At = place;
        Pose.LocalPosition = ParkPlan.ToLocal(place + _sidestep, _height);
    }
}
