using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Builds people out of the parts that clips move: a torso with its arms, and the legs.</summary>
public static class Figure
{
    /// <summary>The whole figure; where it stands is left to others.</summary>
    public const string Whole = "whole";

    public const string Torso = "whole/torso", LeftArm = "whole/torso/left_arm", RightArm = "whole/torso/right_arm", LeftLeg = "whole/left_leg",
        RightLeg = "whole/right_leg";

    private static readonly Vector3 Shoulder = new(.9f, 2.9f, 0), Hip = new(.4f, 1.1f, 0), Left = new(-1, 1, 1);

    /// <param name="person">Their model, such as "people/worker".</param>
    public static SceneObject Build(string person, AnimatorPlan plan, SceneObject? parent = null)
    {
        var figure = new SceneObject(person, parent);
        var whole = new SceneObject(Whole, figure);
        var torso = new SceneObject("torso", whole);
        Show(torso, "body");
        Add("left_arm", Shoulder * Left, torso);
        Add("right_arm", Shoulder, torso);
        Add("left_leg", Hip * Left, whole);
        Add("right_leg", Hip, whole);
        figure.Add(new Animator { Plan = plan });
        return figure;

        void Add(string limb, Vector3 at, SceneObject to)
        {
            var part = new SceneObject(limb, to);
            part.Pose.LocalPosition = at;
            Show(part, limb);
        }

        void Show(SceneObject part, string limb) => part.Add(new ModelView { Model = $"{person}.{limb}", Use = ModelUse.Working });
    }
}
