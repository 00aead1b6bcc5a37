/*
 * Drives the camera of a running town through its controller and through simulated touches. The
 * tests cover what is in sight on arrival, how a smooth flight deals with a finger, a second
 * flight or a sudden placement, and what a wide window shows at the edge of the bounds. Each one
 * asks through Camera and reads the result from the view, letting the host pass time in between
 * when a flight is under way.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class CameraControllerTests : IDisposable
{
    private readonly WorldGame _game = new();

    public void Dispose() => _game.Dispose();

    private ICamera Camera => _game.Game.Camera;

    [Fact]
    public void Whoever_arrives_sees_where_berries_grow_and_where_they_are_cooked()
    {
        var town = Scenes.Active.All<LocationView>().Single();
        foreach (Component place in (Component[])[Scenes.Active.All<FieldsView>().Single().Fields[0], town.GetRecyclingTankView(0)])
        {
            // Viewport coordinates run from 0 to 1, so both places must lie near the middle of the
            // width and clear of the top and bottom edges.
            var seen = _game.View.Camera.ToViewport(place.Pose.Position);
            Assert.True(seen.X is > .3f and < .7f && seen.Y is > .25f and < .9f, $"{place.Object.Name} is at {seen}.");
        }
    }

    [Fact]
    public void A_flight_takes_the_camera_from_the_finger_and_is_not_disturbed_by_another()
    {
        var (goal, finger) = (new Vector3(40, 0, 200), new Vector2(540, 960));
        var arrived = new List<string>();
        _game.Host.Pass(2);
        _game.Host.Press(finger);
        Camera.SetPositionSmooth(goal, .25f, () => arrived.Add("first"));
        // Asked for while the first flight is under way, this one is dropped together with its
        // callback, so "second" never enters the list.
        Camera.SetPositionSmooth(-goal, .1f, () => arrived.Add("second"));
        _game.Host.Pass(.5);
        _game.Host.Move(finger * 1.5f);
        _game.Host.Release(finger * 1.5f);
        _game.Host.Pass(1);

        Assert.Equal(goal, _game.View.CurrentPosition);
        Assert.Equal(["first"], arrived);
    }

    [Fact]
    public void On_its_way_the_camera_tells_where_it_will_be()
    {
        _game.Host.Pass(2);
        Camera.SetPositionSmooth(new Vector3(9999, 0, 200), .5f);
        _game.Host.Pass(.2);
        // Read .2 seconds into a flight of .5, so about .3 remain. The goal asked for lies far
        // outside the bounds, and the position told must be where the camera really comes to rest.
        var (position, size, seconds) = _game.View.Camera.Goal!.Value;
        _game.Host.Pass(1);
        Assert.Equal(0, Vector3.Distance(_game.View.Camera.Pose.Position, position), .01);
        Assert.Equal(Camera.CurrentZoom, size);
        Assert.Equal(.3, seconds, .05);
        Assert.Null(_game.View.Camera.Goal);
    }

    [Fact]
    public void A_flight_ends_where_a_lesson_wants_the_camera()
    {
        var place = new Vector3(20, 0, 150);
        _game.Host.Pass(2);
        Camera.SetPositionSmooth(new Vector3(40, 0, 200), .5f, () => Assert.Fail("It has not arrived."));
        _game.Host.Pass(.2);
        // Placing the camera at once ends the flight. The flight's callback must stay silent too,
        // and would fail the test if it were called.
        Camera.SetPosition(place);
        _game.Host.Pass(1);
        Assert.Equal(place, _game.View.CurrentPosition);
    }

    [Fact]
    public void A_wide_window_sees_countryside_into_its_corners_wherever_fingers_take_the_camera()
    {
        Screen.SetPixels(1920, 1080);
        // Turns world positions back by the yaw of the streets, because TownPlan.Seen is laid out
        // along the streets.
        var toPlan = Turn.FromAngles(0, -FactoryTown.StreetYaw, 0);
        Vector2[] corners = [new(0, 0), new(0, 1), new(1, 0), new(1, 1)];
        foreach (var end in corners)
        {
            // Asks for a point far beyond the bounds in each diagonal, so the camera is stopped at
            // the outermost place it can reach.
            Camera.SetPosition(new Vector3(end.X - .5f, 0, end.Y - .5f) * 9999);
            Assert.All(corners, corner =>
            {
                var sight = _game.View.Camera.RayThrough(corner * Screen.Size);
                // The length along the ray at which its height is zero: from height 100 with a
                // downward part of -.5 it is 200. A negative value would mean that the corner
                // looks above the horizon, which the range check below rejects.
                float distance = -sight.Origin.Y / sight.Direction.Y;
                var ground = Vector3.Transform(sight.At(distance), toPlan);
                Assert.InRange(distance, 0, _game.View.Camera.Far);
                Assert.True(TownPlan.Seen.Holds(new Vector2(ground.X, ground.Z)), $"{ground} is bare.");
            });
        }
    }
}
