/*
 * Checks which colliders learn of each other when they meet, stay together and part, and how
 * boxes, balls and falling bodies are tested for it. Add gives an object its collider and a
 * Witness, which writes what it is told into a string: + for coming, = for staying, - for leaving.
 * A test moves, hides or turns things, lets the host step, and reads Told on both sides. TakeTold
 * also empties the string, so the next comparison sees only what came later.
 */
using System.Numerics;

namespace Velmora.Engine.Tests;

public sealed class MeetingTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Both_sides_learn_of_every_coming_and_going()
    {
        var (road, truck) = (Volume("road", 0), Vehicle("truck", 10));
        Step();
        Assert.Equal("", road.Told + truck.Told);

        truck.Pose.Position = new Vector3(3, 0, 0);
        // The first step tells the coming and the other two the staying; a step that tells one
        // does not tell the other.
        Step(3);
        Assert.Equal(("+truck =truck =truck ", "+road =road =road "), (road.TakeTold(), truck.TakeTold()));

        truck.Pose.Position = new Vector3(10, 0, 0);
        Step(2);
        Assert.Equal(("-truck ", "-road "), (road.TakeTold(), truck.TakeTold()));
    }

    [Fact]
    public void Hiding_and_destroying_count_as_leaving_and_the_hidden_one_learns_it_later()
    {
        var (road, truck, car) = (Volume("road", 0), Vehicle("truck", 3), Vehicle("car", -3));
        Step();
        (road.Told, truck.Told) = ("", "");

        truck.Object.SetActive(false);
        car.Object.Destroy();
        Step();
        // The road hears of both at once. The truck hears nothing while it is hidden and gets its
        // "-road" only after it is shown again, just before the new "+road".
        Assert.Equal(("-car -truck ", ""), (road.TakeTold(), truck.TakeTold()));

        truck.Object.SetActive(true);
        Step();
        Assert.Equal(("+truck ", "-road +road "), (road.TakeTold(), truck.TakeTold()));

        // Too short for any step to see.
        truck.Object.SetActive(false);
        truck.Object.SetActive(true);
        Step();
        Assert.Equal(("-truck +truck ", "-road +road "), (road.TakeTold(), truck.TakeTold()));
    }

    [Fact]
    public void Only_volumes_meet_what_fingers_pass_through()
    {
        var (truck, car, house) = (Vehicle("truck", 0), Vehicle("car", 1), Vehicle("house", 2));
        house.Object.Layer = 0;
        Step();
        // Truck (-1 to 1) and car (0 to 2) overlap, but neither is a volume, so nothing is told.
        Assert.Equal("", truck.Told + car.Told + house.Told);

        truck.Get<Collider>()!.IsVolume = true;
        Step();
        Assert.Equal(("+car ", "+truck ", ""), (truck.Told, car.Told, house.Told));
        // At x 1.5 both the car (0 to 2) and the house (1 to 3) lie under the ray, with tops
        // equally high. Picking passes over the car on layer 20 and finds the house on layer 0.
        Assert.Same(house.Object, Picking.Nearest(new Ray(new Vector3(1.5f, 50, 0), -Vector3.UnitY), 100)?.Object);
    }

    [Theory]
    [InlineData(0, 5.9f, false)] // side by side
    [InlineData(90, 5.9f, true)] // the long one lies across
    [InlineData(45, 5.3f, true)]
    [InlineData(45, 5.5f, false)] // the boxes around them would meet
    public void Boxes_turn_with_their_objects(float yaw, float away, bool meet)
    {
        var road = Add("road", 0, new BoxCollider { Size = new Vector3(2, 2, 10), IsVolume = true });
        road.Pose.Angles = new Vector3(0, yaw, 0);
        // Unturned, the halves reach 1 + 2 = 3; turned by 90 degrees, 5 + 2 = 7. At 45 degrees the
        // road's narrow side decides: 1 + 4 * .707 = 3.83 across it, which is 5.41 along x, so 5.3
        // meets and 5.5 does not.
        Add("truck", away, new BoxCollider { Size = new Vector3(4) }).Object.Layer = 20;
        Step();
        Assert.Equal(meet ? "+truck " : "", road.Told);
    }

    [Theory]
    [InlineData(4.9f, 0, true)]
    [InlineData(4.9f, 4.9f, false)] // past the corner
    [InlineData(4, 4, true)]
    public void Balls_are_round(float x, float z, bool meet)
    {
        var road = Volume("road", 0);
        var ball = Add("ball", 0, new SphereCollider { Radius = 1, IsVolume = true });
        ball.Pose.Position = new Vector3(x, 0, z);
        // The scale doubles the radius to 2, against a road that reaches to 3. At (4.9, 4.9) the
        // corner is 2.69 away and is missed; at (4, 4) it is 1.41 away and is met.
        ball.Pose.LocalScale = new Vector3(2);
        Step();
        Assert.Equal(meet ? "+ball " : "", road.Told);
    }

    [Fact]
    public void A_body_falls_when_it_is_let_go_and_no_volume_misses_it()
    {
        var pit = Add("pit", 0, new BoxCollider { Size = new Vector3(9, .01f, 9), IsVolume = true });
        var capsule = Add("capsule", 0, new SphereCollider { Radius = .1f });
        capsule.Object.Layer = 20;
        capsule.Pose.Position = new Vector3(0, 20, 0);
        var body = capsule.Object.Add<FallingBody>();
        host.Pass(1);
        // A new body is carried, so it hangs still until it is let go.
        Assert.Equal(20, capsule.Pose.Position.Y);

        body.IsCarried = false;
        host.Pass(1);
        Assert.InRange(capsule.Pose.Position.Y, 14.7f, 15.2f);
        // At more than 200 a second the body covers the .21 of pit and ball together in about a
        // millisecond. The meeting must be found along the way, not just where a step ends; no
        // staying is told.
        body.Speed -= Vector3.UnitY * 200;
        host.Pass(1);
        Assert.Equal("+capsule -capsule ", pit.Told);

        body.IsCarried = true;
        Assert.Equal(Vector3.Zero, body.Speed);
    }

    [Fact]
    public void A_full_road_leaves_no_garbage()
    {
        for (int i = 0; i < 40; i++)
        {
            // A Witness builds a new string for each message, which would count as garbage, so all
            // of them are switched off.
            Vehicle($"truck {i}", i * 3).Enabled = false;
            Volume($"front {i}", i * 3 + 2).Enabled = false;
        }
        // Lets the first meetings and anything made only once happen before the counting starts.
        host.Step(10);
        long before = GC.GetAllocatedBytesForCurrentThread();
        host.Step(10);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>
    /// Host steps last exactly Clock.StepLength here, so that the number of messages can be counted
    /// in steps.
    /// </summary>
    private void Step(int steps = 1) => host.Step(steps, Clock.StepLength);

    private Witness Volume(string name, float x) => Add(name, x, new BoxCollider { Size = new Vector3(6), IsVolume = true });

    private Witness Vehicle(string name, float x)
    {
        var vehicle = Add(name, x, new BoxCollider { Size = new Vector3(2) });
        vehicle.Object.Layer = 20;
        return vehicle;
    }

    private Witness Add(string name, float x, Collider collider)
    {
        var thing = host.Add(new SceneObject(name));
        thing.Pose.Position = new Vector3(x, 0, 0);
        thing.Add(collider);
        return thing.Add<Witness>();
    }

    private sealed class Witness : Component
    {
        public string Told { get; set; } = "";

        public string TakeTold()
        {
            string told = Told;
            Told = "";
            return told;
        }

        protected override void OnEnter(Collider other) => Told += $"+{other.Object.Name} ";

        protected override void OnStay(Collider other) => Told += $"={other.Object.Name} ";

        protected override void OnLeave(Collider other) => Told += $"-{other.Object.Name} ";
    }
}
