using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How people go over from one thing they do to the next, by what they are in the town.</summary>
public static class FigurePlans
{
    private const double Soft = .2;

    /// <summary>Led by <see cref="OperatorAnimation"/>.</summary>
    public static readonly AnimatorPlan Operator = new AnimatorPlan()
        .State("idle", FigureClips.Stand, loops: true).To("working", "working", blend: Soft)
        .To("walk", "walk", blend: Soft).To("look", "Idle > .5", blend: Soft)
        .State("look", FigureClips.Look, loops: true).To("working", "working", blend: Soft)
        .To("walk", "walk", blend: Soft).To("idle", "Idle < .5", blend: Soft)
        .State("walk", FigureClips.Walk, loops: true).To("idle", "idle", blend: Soft).To("working", "working", blend: Soft)
        .State("working", FigureClips.Carry, loops: true).To("idle", "idle", blend: Soft).To("walk", "walk", blend: Soft);

    /// <summary>Come and go with the site they build on, and work there while "IsWork" is set.</summary>
    public static readonly AnimatorPlan Builder = new AnimatorPlan()
        .State("idle", FigureClips.Stand, loops: true).To("hammer", "IsWork", blend: Soft).To("look", "Idle > .5", blend: Soft)
        .State("look", FigureClips.Look, loops: true).To("hammer", "IsWork", blend: Soft).To("idle", "Idle < .5", blend: Soft)
        .State("hammer", FigureClips.Hammer, loops: true).To("idle", "!IsWork", blend: Soft)
        .State("building", FigureClips.FromAir).FromAny("building").To("idle", blend: Soft)
        .State("remove", FigureClips.ToAir).FromAny("remove");

    /// <summary>Led by <see cref="BusinnesAnimations"/>, which also says which of the ways to wait comes next.</summary>
    public static readonly AnimatorPlan Business = Wait(FigureClips.Stand, FigureClips.Look, FigureClips.Stretch, FigureClips.Wave, FigureClips.Cheer)
        .State("happy", FigureClips.Cheer).FromAny("happy", Soft).To("0", blend: Soft)
        .State("bye", FigureClips.Wave).FromAny("bye", Soft).To("0", blend: Soft);

    /// <summary>Led by <see cref="FieldWorkerMoving"/>, which sets one flag at a time.</summary>
    public static readonly AnimatorPlan
        Picker = Flags(("idle", FigureClips.Stand), ("idle2", FigureClips.Look),
            ("walk", FigureClips.Walk), ("work", FigureClips.Pick), ("back_off", FigureClips.Lift)),
        Waterer = Flags(("idle", FigureClips.Hold), ("walk", FigureClips.Carry), ("work", FigureClips.Water));

    /// <summary>Whatever comes to mind; led by <see cref="RandomAnimatorClipAnimations"/>.</summary>
    public static readonly AnimatorPlan Random = new[]
    {
        FigureClips.Stand, FigureClips.Look, FigureClips.Stretch, FigureClips.Wave, FigureClips.Hammer, FigureClips.FromAir, FigureClips.ToAir,
    }.Aggregate(new AnimatorPlan(), static (plan, clip) => plan.State(clip.Name, clip));

    /// <summary>From every state to every other as soon as its flag is set.</summary>
    private static AnimatorPlan Flags(params (string Name, Clip Clip)[] states)
    {
        var plan = new AnimatorPlan();
        foreach (var (name, clip) in states)
        {
            plan.State(name, clip, loops: true);
            foreach (var (next, _) in states)
                if (next != name) plan.To(next, next, blend: Soft);
        }
        return plan;
    }

    private static AnimatorPlan Wait(params Clip[] idles)
    {
        var plan = new AnimatorPlan();
        for (int state = 0; state < idles.Length; state++)
        {
            plan.State($"{state}", idles[state]).Telling<NextIdleState>();
            for (int next = 0; next < idles.Length; next++) plan.To($"{next}", $"idle_state = {next}", after: 1, blend: Soft);
        }
        return plan;
    }

    private sealed class NextIdleState : StateBehaviour
    {
        protected override void OnEnter(Animator animator) => animator.Get<BusinnesAnimations>()?.NextIdle();
    }
}
