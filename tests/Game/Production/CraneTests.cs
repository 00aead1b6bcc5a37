using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class CraneTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly Truck truck = new();
    private readonly SceneObject holder;
    private readonly CraneMoving crane;

    public CraneTests()
    {
        var place = new SceneObject("bay");
        place.Pose.LocalAngles = new(0, 77.76f, 0);
        place.Pose.LocalPosition = new(30, 1.3f, -40);
        crane = CraneBase.Build<CraneMoving>(place);
        holder = Put("holder", 4, 0, -6);
        truck.Cargo = Put("cargo", -4, 4.4f, 3).Pose;
        host.Add(place);
        host.Step();

        SceneObject Put(string name, float right, float up, float forward)
        {
            var made = new SceneObject(name, place);
            made.Pose.LocalPosition = new(right, up, forward);
            return made;
        }
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_box_leaves_its_holder_when_it_is_grabbed_and_reaches_the_truck_when_it_is_dropped()
    {
        crane.TakeBox(holder.Pose, truck);
        host.StepUntil(() => !holder.ActiveSelf);
        AssertNear(holder.Pose.Position, crane._box.Pose.Position);
        Assert.True(crane._box.ActiveSelf);
        Assert.Empty(truck.Filled);

        host.StepUntil(() => truck.Filled.Count > 0);
        AssertNear(truck.Cargo.Position, crane._box.Pose.Position);
        Assert.Equal([3], truck.Filled);
        Assert.False(crane._box.ActiveSelf);
    }

    [Fact]
    public void The_piston_reaches_from_the_trolley_to_the_grabber()
    {
        float Length() => Vector3.Distance(crane._slider.Position, crane._graber.Position);
        float rest = Length();
        crane.TakeBox(holder.Pose, truck);
        host.StepUntil(() => !holder.ActiveSelf);
        Assert.True(Length() > 3 * rest);
        Assert.Equal(Length() / rest, crane._piston!.LocalScale.Z, .001f);
    }

    [Fact]
    public void Without_a_vehicle_nothing_moves()
    {
        crane.TakeBox(holder.Pose, null);
        host.Pass(3);
        Assert.True(holder.ActiveSelf);
        Assert.Equal(Vector3.Zero, crane._crane.LocalPosition);
    }

    private static void AssertNear(Vector3 expected, Vector3 actual) => Assert.InRange(Vector3.Distance(expected, actual), 0, .01f);

    private sealed class Truck : ICargoTransporter
    {
        public Pose Cargo { get; set; } = null!;

        public List<int> Filled { get; } = [];

        public int LoadedCount => 3;

        public Pose GetCargoPosition(int placeID) => Cargo;

        public void AddCargo() { }

        public void AddCargoAtPlace(int placeID) => Filled.Add(placeID);

        public void RemoveCargo() { }

        public void RemoveCargoFromPlace(int placeID) { }
    }
}
