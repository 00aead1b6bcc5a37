/*
 * Sets a lamp post, a barn, a tree and two people on the ground that Helicopters.Ground supplies,
 * then adds a wide lamp and a downward spot. The models are placed before the state is looked at,
 * so "on" and "off" differ in nothing but those two light sources.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Gallery;

/// <summary>Single lamps over the light of a place.</summary>
internal static class Lamps
{
    /// <summary>A street lamp at a barn, and a spot light on the ground beside it.</summary>
    [Entry("lamps", "on", "off")]
    private static void Show(Stage stage)
    {
        var place = Helicopters.Ground(stage, 70);
        Put(place, "place/lamp", 0, 0);
        Put(place, "place/tree", -9, 5);
        Put(place, "farm/barn", 16, -10);
        Put(place, "people/worker", 3, 3).Get<ModelView>()!.Use = ModelUse.Travelling;
        Put(place, "people/visitor.8", -16, -16).Get<ModelView>()!.Use = ModelUse.Travelling;
        // Whatever should also be seen without the added light has to be placed above this return.
        if (stage.View.State == "off") return;

        var street = new SceneObject("light", place);
        street.Pose.LocalPosition = new Vector3(0, 7, 0);
        street.Add(new Lamp { Range = 22 });
        var spot = new SceneObject("spot", place);
        spot.Pose.LocalPosition = new Vector3(-10, 16, 16);
        // Straight down from 16 units above the level at which Put sets the models.
        spot.Pose.LookAlong(new Vector3(0, -1, 0));
        spot.Add(new Lamp { Colour = "A0D0FF", Intensity = 2, Range = 28, Spread = 50 });
    }

    private static SceneObject Put(SceneObject place, string model, float x, float z)
    {
        var thing = new SceneObject(model, place);
        thing.Pose.LocalPosition = new Vector3(x, 0, z);
        thing.Add(new ModelView { Model = model });
        return thing;
    }
}
