/*
 * Checks that Look, which is made from a rotation alone, agrees with the matrix of a Camera on
 * where a point is seen and how deep it lies.
 */
using System.Numerics;

namespace Velmora.Engine.Desktop.Tests;

public class LookTests
{
    [Fact]
    public void A_point_lies_in_the_picture_where_the_camera_sees_it()
    {
        var eye = new SceneObject("eye");
        eye.Pose.LocalRotation = Turn.FromAngles(40.6f, 212.76f, 0);
        eye.Pose.LocalPosition = new Vector3(-70, 100, 45);
        var camera = eye.Add(new Camera { Size = 60 });
        var (look, point) = (new Look(eye.Pose.Rotation), new Vector3(-135, 2, -75));

        var seen = Vector3.Transform(point, camera.WorldToScreen);
        // Look knows no position, so that of the eye is subtracted. The view is 2 * Size units
        // high, which gives the pixels per unit.
        var flat = (look.Flat(point) - look.Flat(eye.Pose.Position)) * Screen.Height / (2 * camera.Size) + Screen.Size / 2;
        Assert.Equal(seen.X, flat.X, .5f);
        Assert.Equal(seen.Y, flat.Y, .5f);
        Assert.Equal(seen.Z, (look.Depth(point) - look.Depth(eye.Pose.Position)) * Look.DepthRange, .1f);
    }
}
