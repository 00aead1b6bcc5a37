/*
 * Checks the layout of the event cities against their roads, their goals and their camera. World
 * positions are first turned into plan coordinates with FactoryTown.ToPlan, in which ground and
 * lanes are described. The road and ornament tests collect all offenders before they assert, so
 * one failure names every bad spot.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class CityPlanTests
{
    private const float HalfVehicle = 2;

    public static TheoryData<CityEventType> Cities => [CityEventType.Space, CityEventType.Sky, CityEventType.Asia, CityEventType.Water];

    [Fact]
    public void No_vehicle_drives_off_the_ground()
    {
        var lanes = CityRoads.Names.SelectMany(static name => CityRoads.Build(name).Curves);

        // Samples 21 points on each curve, both ends included, since i / 20 runs from 0 to 1. The
        // negative margin asks for ground beyond the middle of the lane, so that half a vehicle's
        // width has room as well.
        var inTheAir = lanes.SelectMany(static curve => Enumerable.Range(0, 21).Select(i => FactoryTown.ToPlan(curve.PointAt(i / 20f))))
            .Where(static at => !CityPlan.IsGround(at, -HalfVehicle));

        Assert.True(!inTheAir.Any(), string.Join(' ', inTheAir.Select(Vector2.Round).Distinct()));
    }

    [Theory, MemberData(nameof(Cities))]
    public void Nothing_that_adorns_a_city_stands_on_a_lane(CityEventType city)
    {
        using var host = new TestHost();
        var lanes = new Lanes(CityRoads.Names.Select(CityRoads.Build));

        // Inactive models are searched too, because some ornaments appear only as the event goes
        // on and must not block a lane then. The distance of 3 is half a vehicle and one more for
        // clearance.
        var inTheWay = CityTown.Build(city).Find("town")!.GetAllBelow<ModelView>(inactiveToo: true).Where(IsOrnament)
            .Select(static view => (view.Model, At: FactoryTown.ToPlan(view.Pose.Position)))
            .Where(thing => lanes.IsNear(thing.At, HalfVehicle + 1));

        Assert.True(!inTheWay.Any(), string.Join(", ", inTheWay.Select(static thing => $"{thing.Model} at {Vector2.Round(thing.At)}")));

        // Ground is made to measure; cranes and gates span the lanes by right.
        bool IsOrnament(ModelView view) => view.Use == ModelUse.Standing && !view.Model.Contains(' ') && view.Pose.Position.Y > 0
            && view.Model != "asia/gate" && view.Model.Split('/')[0] is var kind && (kind is "place" or "people" || kind == city.LowerName());
    }

    [Theory, MemberData(nameof(Cities))]
    public void Every_goal_of_an_event_adds_something_to_its_city(CityEventType city)
    {
        using var host = new TestHost();
        int goals = GameDataBase.Load<GameData>(GameDataBase.GameDataID).Get<EventsRewardData>($"Event{city}").Rewards.Length;
        var town = CityTown.Build(city);

        // The query is lazy: the town is set to goal 1, 2 and so on while Distinct reads the
        // counts.
        var counts = Enumerable.Range(1, goals).Select(reached =>
        {
            town.Get<LocationView>()!.SetEventProgressView(reached);
            return town.Find("town")!.Find("ornaments")!.Children.Count(static thing => thing.ActiveSelf);
        });

        // As many different counts as goals means that no two goals show the same number of
        // ornaments. With 5 goals, counts of 1, 2, 2, 3, 4 would give only 4 and fail.
        Assert.Equal(goals, counts.Distinct().Count());
    }

    [Fact]
    public void The_camera_reaches_every_island_and_never_sees_beyond_the_scenery()
    {
        using var host = new TestHost();
        Screen.SetPixels(1920, 1080);
        var (bounds, view) = (CameraBounds.Of(CityEventType.Space), MainCameraView.Build(CityEventType.Space).Get<MainCameraView>()!);
        // The farthest zoom shows the most ground, which makes it the hardest case for the
        // scenery.
        view.Camera.Size = CityPlan.FarthestZoom;
        Vector2[] corners = [new(0, 0), new(0, 1), new(1, 0), new(1, 1)];

        Assert.All(CityPlan.Islands, island =>
        {
            var above = MainCameraView.Facing(FactoryTown.ToWorld(island.Middle.X, island.Middle.Y));
            // A position that clamping leaves unchanged lies within the bounds, so the camera can
            // stand facing the middle of the island.
            Assert.Equal(above, bounds.Clamp(above));
        });
        // Pairs each of the four ends of the bounds with each corner of the screen, sixteen looks
        // in all.
        Assert.All(corners.SelectMany(end => corners.Select(corner => (end, corner))), look =>
        {
            view.MovingObject.Pose.LocalPosition = bounds.Clamp(new Vector3(look.end.X - .5f, 0, look.end.Y - .5f) * 9999);
            var sight = view.Camera.RayThrough(look.corner * Screen.Size);
            // Follows the ray to height zero, where it meets the ground, and asks whether the
            // scenery reaches that far.
            var ground = FactoryTown.ToPlan(sight.At(-sight.Origin.Y / sight.Direction.Y));
            Assert.True(CityPlan.IsSeen(ground), $"{ground} is bare.");
        });
    }
}
