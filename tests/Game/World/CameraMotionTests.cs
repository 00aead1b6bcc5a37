/*
 * Tests the arithmetic of camera movement alone, without a scene or host. CameraMotion is given a
 * position and a finger movement and answers with DesiredPosition, which the tests feed back as
 * the next position, as a frame loop would. xUnit makes a new instance for each case, so no speed
 * or zoom carries over.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public class CameraMotionTests
{
    private static readonly Vector3 Start = new(-70, 0, 45);

    private readonly CameraMotion _camera = new(480);

    [Theory]
    [InlineData(45, 3.083f)]
    [InlineData(80, 6.167f)]
    public void A_steady_drag_soon_moves_the_ground_evenly_and_twice_as_fast_from_afar(float zoom, float step)
    {
        _camera.SetZoom(zoom);
        var at = Start;
        var steps = new List<float>();
        for (int i = 0; i < 12; i++)
        {
            _camera.Swipe(new Vector2(100, 0), at);
            steps.Add(Vector3.Distance(at, _camera.DesiredPosition));
            at = _camera.DesiredPosition;
        }

        // Movement builds up: the first step covers only half of what an even drag reaches within
        // twelve steps.
        Assert.Equal(step / 2, steps[0], .01f);
        Assert.Equal(step, steps[^1], .01f);
        Assert.True(at.X > Start.X && at.Z < Start.Z, "a drag to the right looks to the left");
    }

    [Fact]
    public void When_the_finger_lets_go_the_camera_glides_to_a_halt()
    {
        _camera.Swipe(new Vector2(200, 0), Start);
        var before = _camera.DesiredPosition;
        _camera.StopSwipe(before);
        float first = Vector3.Distance(before, _camera.DesiredPosition);
        // Each call moves the camera less than the last. After sixty the glide has ended entirely,
        // so one more call must leave the position exactly equal.
        for (int i = 0; i < 60; i++) _camera.StopSwipe(_camera.DesiredPosition);
        var end = _camera.DesiredPosition;
        _camera.StopSwipe(end);

        Assert.True(first > 1);
        Assert.Equal(end, _camera.DesiredPosition);
    }

    [Fact]
    public void Fingers_stay_within_the_bounds_and_features_may_leave_them_when_near()
    {
        // Enough swipes to run into the bounds, each starting from the limited position of the
        // last.
        for (int i = 0; i < 200; i++) _camera.Swipe(new Vector2(500, 0), _camera.DesiredPosition);
        Assert.Equal((155, -30), (_camera.DesiredPosition.X, _camera.DesiredPosition.Z));

        _camera.Zoom(-1000);
        Assert.Equal(CameraMotion.MaxZoom, _camera.CurrentZoom);
        // SetPosition has wider bounds than a swipe: X stops at 325 instead of 155. The height of
        // 7 passes through untouched.
        _camera.SetPosition(new Vector3(900, 7, 0));
        Assert.Equal(new Vector3(325, 7, 0), _camera.DesiredPosition);
    }
}
