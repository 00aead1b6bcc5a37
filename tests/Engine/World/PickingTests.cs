/*
 * Checks what a ray finds first among boxes and balls, and at what distance. Each test puts
 * colliders into a host of its own through Add, which hangs one on a new object at a given height,
 * and asks Picking.Nearest with a limit on the distance.
 */
using System.Numerics;

namespace Velmora.Engine.Tests;

public class PickingTests
{
    /// <summary>
    /// Seven long on purpose: distances must still come out in units of the world, not in lengths
    /// of this vector.
    /// </summary>
    private static readonly Ray Down = new(new Vector3(0, 100, 0), -Vector3.UnitY * 7);

    [Fact]
    public void The_nearest_thing_that_is_shown_is_hit()
    {
        using var host = new TestHost();
        Add(host, new BoxCollider { Size = new Vector3(4) });
        var truck = Add(host, new BoxCollider { Size = new Vector3(2) }, height: 10);
        Add(host, new BoxCollider(), height: 40).Object.SetActive(false);

        var hit = Picking.Nearest(Down, 1000);

        Assert.Same(truck, hit?.Collider);
        // The truck's top is at 10 + 1 = 11, so it is 100 - 11 = 89 away. The hidden box above it
        // is passed over, and a limit of 88 ends short of the truck.
        Assert.Equal((89f, new Vector3(0, 11, 0)), (hit!.Value.Distance, hit.Value.Point));
        Assert.Null(Picking.Nearest(Down, 88));
    }

    [Theory]
    [InlineData(4, 0, true)]
    [InlineData(6, 0, false)]
    [InlineData(0, 4, false)]
    public void Shapes_turn_and_stretch_with_their_objects(float x, float z, bool met)
    {
        using var host = new TestHost();
        // 10 long, 2 wide, turned so that its length lies along x.
        var pose = Add(host, new BoxCollider { Size = new Vector3(1, 1, 5) }).Pose;
        (pose.Angles, pose.LocalScale) = (new Vector3(0, 90, 0), new Vector3(2));

        Assert.Equal(met, Picking.Nearest(new Ray(new Vector3(x, 50, z), -Vector3.UnitY), 100) is not null);
    }

    [Theory]
    [InlineData(0, 97)]
    [InlineData(1.8f, 97.6f)]
    [InlineData(3.1f, float.PositiveInfinity)]
    public void A_ball_is_round(float x, float distance)
    {
        using var host = new TestHost();
        Add(host, new SphereCollider { Radius = 3, Centre = new Vector3(x, 0, 0) });

        // 1.8 beside the middle the ball is sqrt(9 - 3.24) = 2.4 high, hence 97.6. At 3.1 the ray
        // passes it, and infinity stands for no hit.
        Assert.Equal(distance, Picking.Nearest(Down, 100)?.Distance ?? float.PositiveInfinity, .001f);
    }

    private static T Add<T>(TestHost host, T collider, float height = 0) where T : Collider
    {
        var thing = new SceneObject("thing");
        thing.Pose.Position = new Vector3(0, height, 0);
        thing.Add(collider);
        host.Add(thing);
        return collider;
    }
}
