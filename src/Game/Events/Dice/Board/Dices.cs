using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The two dice. They tumble along one of three ways, from any side, and come to lie with the given faces up.</summary>
public sealed class Dices : Component
{
    private const double BaseAnimatorSpeed = 1, FastAnimatorSpeed = 1.8;
    private const double Length = 1.45, ShortLength = 1.05;
    private const float HalfDie = 4.17f, Lying = HalfDie + .9f;

    private static readonly Clip[] Throws =
    [
        Throw("throw0", new Way(-8.5f, 1, 20, 630), new Way(8, -1.5f, -16, 540)),
        Throw("throw1", new Way(-7, 7, -35, 720), new Way(6.5f, -5, 28, 450)),
        Throw("throw2", new Way(-6, -6, 40, 450), new Way(7, 6, 8, 720)),
    ];

    private static readonly AnimatorPlan Motion =
        Throws.Aggregate(new AnimatorPlan().State("rest", new Clip("rest", 1)), static (plan, clip) => plan.State(clip.Name, clip));

    private SceneObject _diceHolder = null!;
    private ModelView _first = null!, _second = null!;
    private Animator _animator = null!;

    /// <summary>They show their faces, though they still rock.</summary>
    public bool HaveFallen { get; private set; } = true;

    public bool AreAtRest { get; private set; } = true;

    public static Dices Build()
    {
        var root = new SceneObject("dice");
        var holder = new SceneObject("holder", root);
        var dice = root.Add(new Dices { _diceHolder = holder, _first = AddDie(holder, "first"), _second = AddDie(holder, "second") });
        root.Add(new DiceEventCatcher(dice));
        dice._animator = root.Add(new Animator { Plan = Motion });
        holder.SetActive(false);
        return dice;
    }

    public void ThrowDices((int First, int Second) faces, bool fastAnimations)
    {
        HaveFallen = AreAtRest = false;
        (_first.Model, _second.Model) = (ModelOf(faces.First), ModelOf(faces.Second));
        _diceHolder.Pose.LocalAngles = new Vector3(0, Chance.Shared.Range(-360, 360), 0);
        _diceHolder.SetActive(true);
        _animator.Speed = fastAnimations ? FastAnimatorSpeed : BaseAnimatorSpeed;
        _animator.Play(Throws.RandomElement().Name);
    }

    public void ShortAnimEnd() => HaveFallen = true;

    public void AnimEnd() => AreAtRest = true;

    /// <summary>Those that are in the air stay.</summary>
    public void HideCubes()
    {
        if (AreAtRest) _diceHolder.SetActive(false);
    }

    /// <summary>Takes them off the board, wherever they are.</summary>
    public void PutAway()
    {
        HaveFallen = AreAtRest = true;
        _animator.Play("rest");
        HideCubes();
    }

    private static string ModelOf(int faceUp) => $"dice/die.{faceUp}";

    private static ModelView AddDie(SceneObject holder, string name)
    {
        var model = new SceneObject("model", new SceneObject("tumble", new SceneObject(name, holder)));
        model.Pose.LocalPosition = -Vector3.UnitY * HalfDie;
        return model.Add(new ModelView { Model = ModelOf(1), Use = ModelUse.Working });
    }

    private static Clip Throw(string name, Way first, Way second) =>
        second.AddTo(first.AddTo(new Clip(name, Length), "holder/first"), "holder/second")
            .Call(nameof(DiceEventCatcher.OnShortAnimEnd), at: ShortLength).Call(nameof(DiceEventCatcher.OnAnimEnd));

    /// <summary>Where a die comes to lie, and through how many degrees it tumbles on its way there.</summary>
    private readonly record struct Way(float X, float Z, float Yaw, float Tumble)
    {
        public Clip AddTo(Clip clip, string die) => clip
            .On(die).With(Ease.Linear).Y((0, 44), (.12, 36), (.22, 22), (.3, Lying + 1), (.38, 13),
                (.47, 16), (.56, 13), (.64, Lying + 1), (.76, 8.5), (.88, Lying + .8), (1, Lying))
            .With(Ease.OutQuad).X((0, X * .6), (1, X)).Z((0, Z - 26), (1, Z)).TurnY((0, Yaw - 140), (1.15, Yaw)).Scale((0, .3), (.15, 1))
            .On(die + "/tumble").TurnX((0, -Tumble), (.95, 7), (1.1, -3), (1.25, 0));
    }
}

/// <summary>Hears from the clip of a throw how far it has come.</summary>
public sealed class DiceEventCatcher(Dices animations) : Component
{
    public void OnShortAnimEnd() => animations.ShortAnimEnd();

    public void OnAnimEnd() => animations.AnimEnd();
}
