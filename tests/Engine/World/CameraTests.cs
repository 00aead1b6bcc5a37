/*
 * Checks that the camera's ways between world, screen, viewport and ray agree, and how the world's
 * axes run on the screen. Each test has a host of its own and compares within a small tolerance or
 * by direction alone.
 */
using System.Numerics;

namespace Velmora.Engine.Tests;

public class CameraTests
{
    [Fact]
    public void World_screen_and_line_of_sight_agree_in_every_window()
    {
        using var host = new TestHost();
        Screen.SetPixels(800, 600);
        var camera = host.Add<Camera>();
        (camera.Size, camera.Pose.Position, camera.Pose.Angles) = (50, new Vector3(-70, 100, 45), new Vector3(40.6f, 212.76f, 0));

        // Half of the view's height above the middle, a quarter of its width to the right, 30 units away.
        var point = camera.Pose.Position + camera.Pose.Up * 50 + camera.Pose.Right * (100 * 800 / 600f / 4) + camera.Pose.Forward * 30;

        // The screen is 1920 high whatever the window's pixels, so 800 by 600 makes it 2560 wide,
        // and three quarters of that is 1920. Z is the depth.
        AssertNear(new Vector3(1920, 1920, 30), camera.ToScreen(point));
        AssertNear(new Vector3(.75f, 1, 30), camera.ToViewport(point));
        AssertNear(point, camera.FromScreen(camera.ToScreen(point)));
        // The ray starts at the near plane, so Near is taken off the depth of 30.
        AssertNear(point, camera.RayThrough(new Vector2(1920, 1920)).At(30 - camera.Near));
    }

    [Fact]
    public void In_the_main_view_plus_x_runs_left_and_plus_z_down()
    {
        using var host = new TestHost();
        var camera = host.Add<Camera>();
        camera.Pose.Angles = new Vector3(40.6f, 212.76f, 0);
        var origin = camera.ToScreen(Vector3.Zero);

        // Taking off the origin's place leaves the direction alone, wherever the camera stands.
        var x = camera.ToScreen(Vector3.UnitX) - origin;
        var z = camera.ToScreen(Vector3.UnitZ) - origin;

        Assert.True(x.X < 0 && x.Y < 0 && -x.Y < -x.X, $"+x runs {x}");
        Assert.True(z.X > 0 && z.Y < 0, $"+z runs {z}");
    }

    private static void AssertNear(Vector3 expected, Vector3 found) =>
        Assert.True(Vector3.Distance(expected, found) <= .01f, $"Expected {expected}, found {found}");
}
