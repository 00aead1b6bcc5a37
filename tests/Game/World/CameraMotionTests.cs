using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public class CameraMotionTests
{
    private static readonly Vector3 Start = new(-70, 0, 45);

    private readonly CameraMotion camera = new(480);

    [Theory]
    [InlineData(45, 3.083f)]
    [InlineData(80, 6.167f)]
    public void A_steady_drag_soon_moves_the_ground_evenly_and_twice_as_fast_from_afar(float zoom, float step)
    {
        camera.SetZoom(zoom);
        var at = Start;
        var steps = new List<float>();
        for (int i = 0; i < 12; i++)
        {
            camera.Swipe(new Vector2(100, 0), at);
            steps.Add(Vector3.Distance(at, camera.DesiredPosition));
            at = camera.DesiredPosition;
        }

        Assert.Equal(step / 2, steps[0], .01f);
        Assert.Equal(step, steps[^1], .01f);
        Assert.True(at.X > Start.X && at.Z < Start.Z, "a drag to the right looks to the left");
    }

    [Fact]
    public void When_the_finger_lets_go_the_camera_glides_to_a_halt()
    {
        camera.Swipe(new Vector2(200, 0), Start);
        var before = camera.DesiredPosition;
        camera.StopSwipe(before);
        float first = Vector3.Distance(before, camera.DesiredPosition);
        for (int i = 0; i < 60; i++) camera.StopSwipe(camera.DesiredPosition);
        var end = camera.DesiredPosition;
        camera.StopSwipe(end);

        Assert.True(first > 1);
        Assert.Equal(end, camera.DesiredPosition);
    }

    [Fact]
    public void Fingers_stay_within_the_bounds_and_features_may_leave_them_when_near()
    {
        for (int i = 0; i < 200; i++) camera.Swipe(new Vector2(500, 0), camera.DesiredPosition);
        Assert.Equal((155, -30), (camera.DesiredPosition.X, camera.DesiredPosition.Z));

        camera.Zoom(-1000);
        Assert.Equal(CameraMotion.MaxZoom, camera.CurrentZoom);
        camera.SetPosition(new Vector3(900, 7, 0));
        Assert.Equal(new Vector3(325, 7, 0), camera.DesiredPosition);
    }
}
