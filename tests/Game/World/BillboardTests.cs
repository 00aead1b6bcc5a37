/*
 * Moves the camera, steps the host once so that the signs can turn, and compares each sign's
 * forward direction with the direction to the camera. A dot product above .9999 allows less than
 * one degree of error.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public class BillboardTests
{
    [Fact]
    public void All_signs_of_the_town_look_at_the_main_camera_wherever_it_goes()
    {
        using var game = new WorldGame();
        game.Game.Camera.SetPosition(new Vector3(20, 0, 100));
        game.Host.Step();

        var signs = Scenes.Active.All<Billboard>().ToArray();
        Assert.NotEmpty(signs);
        var eye = game.View.Camera.Pose.Position;
        Assert.All(signs, sign => Assert.True(Vector3.Dot(sign.Pose.Forward, Vector3.Normalize(eye - sign.Pose.Position)) > .9999f));
    }
}
