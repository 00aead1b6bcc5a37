/*
 * Checks that a walker finds its way over walkable ground, round obstacles, and refuses goals it
 * cannot reach. The constructor lays ground of 140 by 130 around the origin, and Put adds an
 * object with one component at a place. SetDestination answers at once whether there is a way;
 * stepping the host then moves the walker until HasPath turns false.
 */
using System.Numerics;

namespace Velmora.Engine.Tests;

public sealed class WalkerTests : IDisposable
{
    private readonly TestHost _host = new();

    public WalkerTests() => Put(new WalkableGround { Size = new Vector2(140, 130) }, 0, 0);

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(20, 15, 25)] // over free ground
    [InlineData(-20, 0, 22.5f)] // round the bush in the middle of the way
    [InlineData(70.9f, 0, 71)] // off the ground
    public void It_goes_round_obstacles_and_comes_to_rest_exactly_where_it_was_sent(float x, float z, float length)
    {
        // The bush reaches from x -14 to -6 and z -4 to 4. The shortest way to (-20, 0) touches
        // two of its corners: 7.2 + 8 + 7.2 = 22.4.
        Put(new Obstacle { Size = new Vector2(8) }, -10, 0);
        var walker = Put(new Walker { TopSpeed = 5 }, 0, 0);
        var goal = new Vector3(x, 3, z);

        Assert.True(walker.SetDestination(goal));
        Assert.Equal((goal, true), (walker.Destination, walker.HasPath));
        float walked = 0, fastest = 0;
        for (var before = walker.Pose.Position; walker.HasPath; before = walker.Pose.Position)
        {
            _host.Step();
            walked += Vector3.Distance(before, walker.Pose.Position);
            fastest = MathF.Max(fastest, walker.Speed);
            // Moved so that the bush lies around zero. Its edge itself is allowed, because the
            // shortest way runs along it.
            Assert.False(Vector3.Abs(walker.Pose.Position + new Vector3(10, 0, 0)) is { X: < 4, Z: < 4 },
                $"It stands in the bush at {walker.Pose.Position}.");
            // Also ends the loop for a walker that wanders on without arriving.
            Assert.True(walked < length + 1, $"It has gone {walked} and is at {walker.Pose.Position}.");
        }

        // It stops at the ground's height, although Destination keeps the 3 it was given. The goal
        // .9 past the edge at 70 is reached exactly.
        Assert.Equal((new Vector3(x, 0, z), 5f, 0f), (walker.Pose.Position, fastest, walker.Speed));
        Assert.InRange(walked, length - .3f, length + .3f);
    }

    [Fact]
    public void It_refuses_what_it_cannot_reach_and_goes_on()
    {
        Put(new Obstacle { Size = new Vector2(10) }, 20, 0);
        var walker = Put(new Walker(), 0, 0);
        Assert.True(walker.SetDestination(new Vector3(0, 0, 9)));

        // Two past the edge is too far off, and so is the middle of an obstacle, 5 from its sides.
        // Neither refusal disturbs the way already begun.
        Assert.False(walker.SetDestination(new Vector3(72, 0, 0)));
        Assert.False(walker.SetDestination(new Vector3(20, 0, 0)));
        Assert.Equal((new Vector3(0, 0, 9), true), (walker.Destination, walker.HasPath));

        walker.Pose.Position = new Vector3(100, 0, 0);
        // The goal is on the ground, but a walker standing 30 beyond the edge has nowhere to start
        // from.
        Assert.False(walker.SetDestination(Vector3.Zero));
    }

    [Fact]
    public void Ground_and_obstacles_lie_as_the_town_is_turned()
    {
        var town = new SceneObject("town");
        // Far from the ground laid by the constructor, so that only the town's own can carry the
        // walker.
        town.Pose.Position = new Vector3(500, 0, 0);
        town.Pose.Angles = new Vector3(0, 30, 0);
        town.Add(new WalkableGround { Size = new Vector2(10, 60) });
        var wall = new SceneObject("wall", town);
        wall.Pose.LocalPosition = new Vector3(1, 0, 10);
        wall.Add(new Obstacle { Size = new Vector2(8, 2) });
        _host.Add(town);
        var walker = Put(new Walker(), 500, 0);

        Assert.False(walker.SetDestination(town.Pose.ToWorld(new Vector3(20, 0, 0))));
        Assert.True(walker.SetDestination(town.Pose.ToWorld(new Vector3(4, 0, 28))));
        float nearest = float.MaxValue;
        for (; walker.HasPath; _host.Step())
        {
            var at = town.Pose.ToLocal(walker.Pose.Position);
            // In the town's own measure the wall covers x -3 to 5 and z 9 to 11, on ground from -5
            // to 5, which leaves a gap at the left. The walker should brush the corner at -3. If
            // it is never seen beside the wall, `nearest` keeps its huge start and the check
            // fails.
            if (at.Z is > 9 and < 11) nearest = MathF.Min(nearest, MathF.Abs(at.X + 3));
        }
        // It took the gap beside the wall.
        Assert.InRange(nearest, 0, .2f);
    }

    [Fact]
    public void Ways_lead_through_rows_of_bushes_without_leaving_garbage()
    {
        for (int row = 0; row < 12; row++)
            for (int column = 0; column < 14; column++) Put(new Obstacle { Size = new Vector2(5) }, column * 9.5f - 62, row * 10 - 55);
        var walker = Put(new Walker(), 0, 0);
        // A first round lets everything that is made only once be made before the counting.
        SendEverywhere(walker);

        long before = GC.GetAllocatedBytesForCurrentThread();
        int refused = SendEverywhere(walker);
        Assert.Equal((0, 0), (refused, GC.GetAllocatedBytesForCurrentThread() - before));
    }

    /// <summary>From a place among the bushes to one at every other bush; answers how often no way was found.</summary>
    private static int SendEverywhere(Walker walker)
    {
        int refused = 0;
        for (int row = 0; row < 12; row++)
            for (int column = 0; column < 14; column++)
            {
                walker.Pose.Position = new Vector3(13.5f, 0, -40);
                // Each goal is 2 left of a bush's middle, so half a unit inside its edge; that is
                // near enough to be accepted.
                if (!walker.SetDestination(new Vector3(column * 9.5f - 64, 0, row * 10 - 55))) refused++;
            }
        return refused;
    }

    private T Put<T>(T component, float x, float z) where T : Component
    {
        var place = new SceneObject(typeof(T).Name);
        place.Pose.Position = new Vector3(x, 0, z);
        place.Add(component);
        _host.Add(place);
        return component;
    }
}
