/*
 * Checks how Turn and Pose convert between angles and rotations, and how a pose carries points
 * into the world. Forward is +Z, and a positive turn about y swings it towards +X. Angles are in
 * degrees, and results are compared by distance, since they carry rounding errors.
 */
using System.Numerics;

namespace Velmora.Engine.Tests;

public class PoseTests
{
    [Fact]
    public void The_main_cameras_yaw_looks_where_the_town_plan_says()
    {
        var pose = new SceneObject("camera").Pose;
        pose.Angles = new Vector3(0, 212.76f, 0);

        // Forward is (sin y, 0, cos y), for 212.76 degrees about (-.541, 0, -.841).
        AssertNear(new Vector3(-.541f, 0, -.841f), pose.Forward, .001f);
    }

    /// <summary>
    /// The last row shows the order: 45 about z leaves +Z where it is, 30 about x makes it (0, -.5,
    /// .866), and 90 about y turns that into (.866, -.5, 0).
    /// </summary>
    [Theory]
    [InlineData(0, 90, 0, 1, 0, 0)]
    [InlineData(90, 0, 0, 0, -1, 0)]
    [InlineData(-90, 0, 0, 0, 1, 0)]
    [InlineData(30, 90, 45, .866f, -.5f, 0)]
    public void Angles_turn_about_z_then_x_then_y(float x, float y, float z, float forwardX, float forwardY, float forwardZ) =>
        AssertNear(new Vector3(forwardX, forwardY, forwardZ), Vector3.Transform(Vector3.UnitZ, Turn.FromAngles(x, y, z)), .001f);

    /// <summary>
    /// Angles come back between 0 and 360, as 330 and not -30. With x at 90 or 270 the turns about
    /// y and z fall on one axis, and those rows expect the whole turn in y.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(10, 200, 300)]
    [InlineData(330, 90, 0)]
    [InlineData(90, 40, 0)]
    [InlineData(270, 40, 0)]
    public void Angles_that_were_set_are_read_back(float x, float y, float z)
    {
        var read = Turn.ToAngles(Turn.FromAngles(x, y, z));

        AssertNear(new Vector3(x, y, z), read, .05f);
    }

    [Fact]
    public void A_child_that_changes_its_parent_can_keep_its_place_turn_and_size_in_the_world()
    {
        using var host = new TestHost();
        var from = host.Add(new SceneObject("from"));
        var to = host.Add(new SceneObject("to"));
        (from.Pose.Position, from.Pose.Angles, from.Pose.LocalScale) = (new(5, 0, 0), new(0, 90, 0), new(2));
        (to.Pose.Position, to.Pose.Angles, to.Pose.LocalScale) = (new(0, 3, 0), new(0, 0, 90), new(.5f));
        var child = new SceneObject("child", from);
        child.Pose.LocalPosition = new Vector3(0, 0, 1);
        // A point off the child's origin moves if its place, turn or size changes, so one
        // comparison covers all three.
        var corner = child.Pose.ToWorld(Vector3.One);

        child.SetParent(to, keepWorldPose: true);

        AssertNear(corner, child.Pose.ToWorld(Vector3.One), .001f);
        // The child's size in the world is 1 * 2, so below a parent of .5 it needs 2 / .5 = 4.
        AssertNear(new Vector3(4), child.Pose.LocalScale, .001f);
    }

    [Fact]
    public void What_turns_a_little_every_frame_for_days_keeps_its_size()
    {
        var pose = new SceneObject("radar").Pose;
        var step = Turn.FromAngles(0, .37f, 0);
        for (int i = 0; i < 3_000_000; i++) pose.LocalRotation *= step;

        // The determinant is 1 only while the rotation adds no scaling; rounding in three million
        // products could otherwise build up.
        Assert.Equal(1, pose.LocalToWorld.GetDeterminant(), 1e-4f);
    }

    private static void AssertNear(Vector3 expected, Vector3 found, float by) =>
        Assert.True(Vector3.Distance(expected, found) <= by, $"Expected {expected}, found {found}");
}
