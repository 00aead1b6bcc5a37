/*
 * Makes a hidden place with the arrow model below it and an animator on the place, which
 * LocationView moves, scales, shows and triggers.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Builds the arrow that hops over a place of the location, its tip down, while a lesson speaks of it.</summary>
internal static class TutorialArrow
{
    public const string Appear = "Appear", Dissapear = "Dissapear";

    /// <summary>
    /// Names both the child object and the target of the clips, so the two must match.
    /// </summary>
    private const string Arrow = "arrow";

    /// <summary>
    /// Appear plays once and runs on into the loop, which starts at the height of 4 where it ended.
    /// </summary>
    private static readonly AnimatorPlan Plan = new AnimatorPlan()
        .State("away", new Clip("away", .1).On(Arrow).Scale(0))
        .State("appear", new Clip("appear", .45).On(Arrow).Y(14, 4).Scale((0, 0), (.3, 1.15), (.45, 1))).FromAny(Appear).To("hop")
        .State("hop", new Clip("hop", 1).On(Arrow).With(Ease.InOut).Y(4, 8, 4).ScaleY(.94, 1.04, .94), loops: true)
        .State("leave", new Clip("leave", .2).On(Arrow).Scale(1, 0)).FromAny(Dissapear).To("away");

    public static Animator Build(SceneObject location)
    {
        var place = new SceneObject("tutorial arrow", location);
        place.SetActive(false);
        var arrow = new SceneObject(Arrow, place);
        arrow.Pose.Angles = MainCameraView.Angles;
        arrow.Add(new ModelView { Model = "effect/arrow", Use = ModelUse.Working });
        return place.Add(new Animator { Plan = Plan });
    }
}
