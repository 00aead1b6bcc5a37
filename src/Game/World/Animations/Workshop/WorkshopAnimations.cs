using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The workshop's hall: its crane swings and lowers a load while there is work, and hangs still otherwise.</summary>
public sealed class WorkshopAnimations : Component
{
    private static readonly int IsIdle = Animator.Id("isIdle");

    private static readonly AnimatorPlan Plan = new AnimatorPlan()
        .State("idle", new Clip("idle", 3).On("load").With(Ease.InOut).TurnX(-2, 2, -2), loops: true).To("work", "!isIdle", blend: .4)
        .State("work", new Clip("work", 4).On("load").With(Ease.InOut)
            .ScaleY((0, 1), (.4, 1), (1.6, 1.4), (2.2, 1.4), (3.6, 1), (4, 1)).TurnX(0, -9, 7, -4, 0), loops: true).To("idle", "isIdle", blend: .4);

    private bool _isIdle = true;

    public static void Build(SceneObject place)
    {
        place.Add(new ModelView { Model = "workshop/hall.body" });
        var load = new SceneObject("load", place);
        load.Pose.LocalPosition = new Vector3(9.7f, 16, -1.3f);
        load.Add(new ModelView { Model = "workshop/hall.load", Use = ModelUse.Working });
        place.Add(new Animator { Plan = Plan });
        place.Add<WorkshopAnimations>();
    }

    public void SetIdle() => Write(true);

    public void SetWork() => Write(false);

    /// <summary>An animator that was hidden has forgotten it.</summary>
    protected override void OnEnable() => Write(_isIdle);

    private void Write(bool idle)
    {
        _isIdle = idle;
        Get<Animator>()!.Set(IsIdle, idle);
    }
}
