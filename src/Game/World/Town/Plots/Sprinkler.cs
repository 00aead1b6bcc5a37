using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Waters a bed: a carriage rides along a screw over it, forward and back, and a gear wheel turns with it.</summary>
internal static class Sprinkler
{
    private const float Height = 5, GearSpeed = 70;

    private static readonly AnimatorPlan Ride = new AnimatorPlan()
        .State("ride", new Clip("ride", 16).On("carriage").With(Ease.InOut).Z((0, -5.5), (1, -5.5), (8, 5.5), (9, 5.5), (16, -5.5)), loops: true);

    public static void Build(SceneObject place)
    {
        place.Add(new ModelView { Model = "farm/sprinkler.body" });
        var carriage = new SceneObject("carriage", place);
        carriage.Pose.LocalPosition = new Vector3(0, Height, 0);
        carriage.Add(new ModelView { Model = "farm/sprinkler.carriage", Use = ModelUse.Travelling });
        new Gardener(carriage).Emit("fountain", 0, 0, 2.7f);
        // Gear wheels turn about the world's own axis, from which the streets are a little off.
        var axle = new SceneObject("axle", carriage);
        (axle.Pose.LocalPosition, axle.Pose.LocalAngles) = (new Vector3(0, 0, 2), new Vector3(0, -FactoryTown.StreetYaw, 0));
        new Gardener(axle).Moving("farm/sprinkler.gear", default, new RotateGearWheel { Speed = GearSpeed });
        place.Add(new Animator { Plan = Ride });
    }
}
