/*
 * Checks the vehicle views without any fleet: who gives way to whom on the road, and how loads are
 * shown. Make copies a view from its template and OnTrip places a truck and sets it moving. The
 * yard has to exist first, as its constructor registers the templates, and its steps let time pass
 * for the views.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class VehicleViewTests : IDisposable
{
    private readonly Yard _yard = new();

    public void Dispose() => _yard.Dispose();

    [Fact]
    public void A_vehicle_waits_behind_one_on_a_trip_until_half_a_second_after_it_has_gone()
    {
        var (ahead, behind) = (OnTrip(new(0, 0, 13), yaw: 0), OnTrip(Vector3.Zero, yaw: 0));
        Assert.Equal((true, false), (ahead.CanMove, behind.CanMove));

        // From 13 to 15 units ahead, which clears the way. Four frames of a tenth of a second are
        // still within the half second of waiting; two more make 0.6 and end it.
        ahead.Pose.Position += Vector3.UnitZ * 2;
        _yard.Step(4);
        Assert.False(behind.CanMove);
        _yard.Step(2);
        Assert.True(behind.CanMove);

        // Back at 13 units, but no longer on a trip, so it does not hold up the one behind.
        ahead.Pose.Position -= Vector3.UnitZ * 2;
        ahead.SetAnimationIsMoving(false);
        Assert.True(behind.CanMove);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Of_vehicles_that_stand_in_each_others_way_in_a_ring_one_drives_on(int count)
    {
        var places = Enumerable.Range(0, count).Select(i => Vector3.Transform(Vector3.UnitX * 4, Turn.FromAngles(0, i * 360f / count, 0))).ToArray();
        // Each truck looks at the next and the last at the first, so that each has another in its
        // way. With 4 trucks on a radius of 4 the gap is about 5.7 units.
        var ring = places.Select((place, i) => OnTrip(place, Turn.ToAngles(Turn.Along(places[(i + 1) % count] - place)).Y)).ToArray();

        for (int frame = 0; frame < 10; frame++)
        {
            _yard.Step();
            // At least one may go, or the ring would be stuck, and at least one must wait, or they
            // would drive into each other.
            Assert.InRange(ring.Count(static truck => truck.CanMove), 1, count - 1);
        }
    }

    [Fact]
    public void A_lift_carries_one_kind_until_it_is_empty()
    {
        var view = Make<ManufacturingLoaderView>("ManufacturingLoaderView");
        FinishedProduct slice = new(ProductType.ProductType2, 0, 1, 1), panel = new(ProductType.ProductType1, 0, 1, 1);

        Assert.Equal([true, false], [view.AddProduct(slice), view.AddProduct(panel)]);
        view.TakeProduct(slice);
        Assert.True(view.AddProduct(panel));
        // The view of the slice is gone and the refused panel has left none behind.
        Assert.Single(view.Object.GetAllBelow<FinishedProductStorageItemView>());
    }

    [Fact]
    public void The_barrel_drops_every_capsule_and_stands_upright_again()
    {
        var view = Make<TankToPitLoaderView>("TankLoaderView");
        view.SetLoadCount(3);
        bool isDone = false;

        view.Unload(() => isDone = true);
        _yard.StepUntil(() => isDone);
        // Half a second more for the barrel to settle; the limit below allows less than three
        // degrees of tilt.
        _yard.Step(5);

        Assert.Empty(view.Object.GetAllBelow<CapsuleToPit>());
        Assert.True(view.Object.FindChildRecursive("barrel")!.Pose.Up.Y > .999f);
        view.Load();
        Assert.Single(view.Object.GetAllBelow<CapsuleToPit>());
    }

    [Fact]
    public void Vehicles_have_a_place_for_all_that_their_fleet_may_ever_carry()
    {
        foreach (string name in (string[])["TransportView", "TankStorageLoaderView", "StorageLoaderView", "TankLoaderView"])
        {
            var view = Make<TransportViewBase>(name);
            int most = _yard.Data.GetData(view.Type).MaxCapacity;

            view.SetLoadCount(most);

            // Counts models of goods and leaves out those of the vehicle. A view with too few
            // places would show fewer than the fleet's maximum.
            Assert.Equal(most, view.Object.GetAllBelow<ModelView>().Count(static model =>
                model.Model.StartsWith("produce/", StringComparison.Ordinal)));
        }
    }

    private static T Make<T>(string name) where T : class => SceneObject.Copy(Resources.Find<SceneObject>($"Transport/{name}")!).Get<T>()!;

    private static BerryTruckView OnTrip(Vector3 place, float yaw)
    {
        var truck = Make<BerryTruckView>("TransportView");
        truck.Pose.Position = place;
        truck.Pose.Angles = new Vector3(0, yaw, 0);
        truck.SetAnimationIsMoving(true);
        return truck;
    }
}
