/*
 * Hangs a load under a crane and switches it between an idle and a working loop. Both builders end
 * in Hang, which puts the animator and this component on whatever carries the load: the hall
 * itself or the turning jib. SetIdle and SetWork go through Write, which also keeps the state in a
 * field so that OnEnable can write it again.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The workshop's hall: its crane swings and lowers a load while there is work, and hangs still otherwise.</summary>
public sealed class WorkshopAnimations : Component
{
    private static readonly int IsIdle = Animator.Id("isIdle");

    /// <summary>
    /// The clips move the child named "load", so Hang must use that name. At work the load
    /// stretches to 1.4 by 1.6, holds until 2.2 and is back at 1 by 3.6, which closes the loop
    /// without a jump.
    /// </summary>
    private static readonly AnimatorPlan Plan = new AnimatorPlan()
        .State("idle", new Clip("idle", 3).On("load").With(Ease.InOut).TurnX(-2, 2, -2), loops: true).To("work", "!isIdle", blend: .4)
        .State("work", new Clip("work", 4).On("load").With(Ease.InOut)
            .ScaleY((0, 1), (.4, 1), (1.6, 1.4), (2.2, 1.4), (3.6, 1), (4, 1)).TurnX(0, -9, 7, -4, 0), loops: true).To("idle", "isIdle", blend: .4);

    private bool _isIdle = true;

    public static void Build(SceneObject place)
    {
        place.Add(new ModelView { Model = "workshop/hall.body" });
        Hang(place, "workshop/hall.load", new(9.7f, 16, -1.3f));
    }

    /// <summary>The tall crane of the building site, whose jib slowly goes round.</summary>
    public static void BuildCrane(SceneObject place)
    {
        place.Add(new ModelView { Model = "place/builders_crane.body" });
        var jib = new SceneObject("jib", place);
        jib.Pose.LocalPosition = new(0, 24, 0);
        jib.Add(new ModelView { Model = "place/builders_crane.jib", Use = ModelUse.Working, ThrowsShadow = false });
        jib.Add(new Rotate { Y = 9 });
        Hang(jib, "place/builders_crane.load", new(0, -2, 9.6f));
    }

    public void SetIdle() => Write(true);

    public void SetWork() => Write(false);

    /// <summary>An animator that was hidden has forgotten it.</summary>
    protected override void OnEnable() => Write(_isIdle);

    private static void Hang(SceneObject crane, string model, Vector3 at)
    {
        var load = new SceneObject("load", crane);
        load.Pose.LocalPosition = at;
        load.Add(new ModelView { Model = model, Use = ModelUse.Working });
        // The animator goes on first, because Write, which OnEnable calls, expects to find it.
        crane.Add(new Animator { Plan = Plan });
        crane.Add<WorkshopAnimations>();
    }

    private void Write(bool idle)
    {
        _isIdle = idle;
        Get<Animator>()!.Set(IsIdle, idle);
    }
}
