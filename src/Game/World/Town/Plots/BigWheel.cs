/*
 * Stands a fixed body and a turning rim under the given object and hangs ten cabins on hinges that
 * are children of the rim, which carries them round and alone throws a shadow.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The wheel at the gate of the park. Its cabins turn back as fast as it turns, so they hang upright.</summary>
internal static class BigWheel
{
    /// <summary>
    /// Radius and Hanger together must stay below Axle: 15.7 - 12.33 - 3 leaves a cabin's origin
    /// .37 above the ground at its lowest.
    /// </summary>
    private const float Axle = 15.7f, Radius = 12.33f, Hanger = 3, Speed = 5;

    private static readonly string[] Cabins = ["", ".blue", ".teal", ".violet", ".orange", "", ".blue", ".teal", ".violet", ".orange"];

    public static void Build(SceneObject place)
    {
        Add("park/wheel.body", place, default, ModelUse.Standing);
        var rim = Add("park/wheel.rim", place, new Vector3(0, Axle, 0), ModelUse.Working);
        rim.Get<ModelView>()!.ThrowsShadow = true;
        rim.Add(new Rotate { X = Speed });
        foreach (var (number, colour) in Cabins.Index())
        {
            // The length of Cabins sets the spacing: ten make 36 degrees each, so entries five
            // apart hang opposite each other.
            var (sin, cos) = MathF.SinCos(number * MathF.Tau / Cabins.Length);
            var hinge = new SceneObject("hinge", rim);
            hinge.Pose.LocalPosition = new Vector3(0, sin, cos) * Radius;
            hinge.Add(new Rotate { X = -Speed });
            Add("park/cabin" + colour, hinge, new Vector3(0, -Hanger, 0), ModelUse.Travelling);
        }
    }

    private static SceneObject Add(string model, SceneObject to, Vector3 at, ModelUse use)
    {
        var part = new SceneObject(model, to);
        part.Pose.LocalPosition = at;
        part.Add(new ModelView { Model = model, Use = use, ThrowsShadow = false });
        return part;
    }
}
