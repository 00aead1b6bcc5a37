/*
 * Builds a manager, switched off, from a figure, a mood over the head and an animator.
 * ManagerAnimations, added last, gets the figure and the mood's particles, and drives the animator
 * by its triggers.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Builds managers, who are hidden until they are hired, and spring up whenever they are shown.</summary>
internal static class Manager
{
    private const string Mood = "mood";

    private const float OverHead = 6.4f;

    /// <summary>
    /// The names must match the triggers that ManagerAnimations sets; it also watches for "remove"
    /// to be nearly over before it hides the figure.
    /// </summary>
    private static readonly AnimatorPlan ComeAndGo = new AnimatorPlan()
        .State("building", new Clip("building", .4).Scale(0, 1.1, 1).On(Mood).Shown(.3)).FromAny("building")
        .State("remove", new Clip("remove", .4).Scale(1, 1.1, 0)).FromAny("remove");

    /// <param name="person">Their model.</param>
    public static ManagerAnimations Build(SceneObject place, string person, Vector3 at, float yaw)
    {
        var manager = new SceneObject("manager", place);
        (manager.Pose.LocalPosition, manager.Pose.LocalAngles) = (at, new Vector3(0, yaw, 0));
        manager.SetActive(false);
        var figure = Figure.Build(person, FigurePlans.Business, manager);
        figure.Add<BusinnesAnimations>();
        var mood = new SceneObject(Mood, manager);
        // Off until the "building" clip shows it.
        mood.SetActive(false);
        mood.Pose.LocalPosition = new Vector3(0, OverHead, 0);
        manager.Add(new Animator { Plan = ComeAndGo });
        return manager.Add(new ManagerAnimations { _renderer = figure, _particles_obj = mood.Add(new ParticleEmitter { Effect = "mood" }) });
    }
}
