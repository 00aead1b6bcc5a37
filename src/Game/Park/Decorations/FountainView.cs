using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The fountain in the middle of the park, in one of its looks.</summary>
public sealed class FountainView : Component
{
    private const string Change = "Change", Body = "body";
    private const float Scale = 1.1f, SprayHeight = 9.6f;

    private static readonly AnimatorPlan Plan = new AnimatorPlan()
        .State("idle", new Clip("idle", 1))
        .State(Change, new Clip(Change, .7).On(Body).ScaleY((0, 1), (.25, .1), (.55, 1.12), (.7, 1)).Call(nameof(SetLvlInstant), -1, at: .25))
        .FromAny(Change).To("idle");

    private readonly List<SceneObject> _fountainMeshes = [];
    private int _lvl;

    internal static FountainView Build(SceneObject park)
    {
        var place = ParkPlan.Add(park, "fountain", Vector2.Zero, ParkPlan.Paving);
        place.Layer = TapLayer.ParkDecoration;
        place.Add(new BoxCollider { Centre = new Vector3(0, 4, 0), Size = new Vector3(16, 8, 16) });
        var body = new SceneObject(Body, place);
        var fountain = new FountainView();
        for (int number = 0; number < ParkDecorations.Count; number++)
            fountain._fountainMeshes.Add(
                ParkPlan.Put(body, ParkDecorations.ModelOf(ParkDecorations.IdOf(number)), Vector2.Zero, scale: Scale, use: ModelUse.Working));

        var spray = new SceneObject("spray", place);
        spray.Pose.LocalPosition = new Vector3(0, SprayHeight, 0);
        spray.Add(new ParticleEmitter { Effect = "fountain" });
        place.Add(new Animator { Plan = Plan });
        place.Add(fountain).SetLvlInstant(0);
        return fountain;
    }

    /// <param name="level">A negative one shows the look that was chosen last.</param>
    public void SetLvlInstant(int level)
    {
        if (level >= 0) _lvl = level;
        int shown = _lvl < _fountainMeshes.Count ? _lvl : 0;
        foreach (var (number, mesh) in _fountainMeshes.Index()) mesh.SetActive(number == shown);
    }

    public void SetLvlAnimated(int level)
    {
        _lvl = level;
        Get<Animator>()!.SetTrigger(Change);
    }
}
