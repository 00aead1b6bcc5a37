/*
 * Puts a camp fire, its smoke and a flickering lamp on the object that Gardener.Home hands over.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A fire in the open, and its light on whatever lies around.</summary>
internal static class Fireplace
{
    private const float Flames = 2.5f;

    private static readonly Curve Flicker = Curve.Through(Ease.InOut, (0, 0), (.15, .8), (.3, .2), (.5, 1), (.62, .4), (.8, .7), (1, 0));

    public static void Build(SceneObject place)
    {
        // This Gardener has its own list of taken places, so the plot around must keep the fire's
        // room free itself.
        new Gardener(place).Put("place/camp_fire", 0, 0, scale: 1.2f).Emit("smoke", 0, 0, Flames);
        var glow = new SceneObject("glow", place);
        glow.Pose.LocalPosition = new Vector3(0, Flames, 0);
        glow.Add(new Lamp { Colour = "FF7A3C", Intensity = .6f, Range = 11 });
        glow.Add(new LightAnimation { FlickeringSpeed = .8f, FlickeringAmp = .7f, FlickeringCurve = Flicker });
    }
}
