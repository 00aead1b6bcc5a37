using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The park's scene. It is not always there, so the rules ask for its parts each time.</summary>
public sealed class ParkLocationView : Component
{
    private const float LandSize = 1100, WheelScale = .82f, BalloonScale = 1.1f;

    private static ParkLocationView? _instance;

    private readonly Dictionary<string, CityBuildingView> _parkBuildingViews = [];
    private FountainView _fountainView = null!;
    private SceneObject _streetLife = null!;

    static ParkLocationView() => Host.AddReset(nameof(ParkLocationView), static () => _instance = null);

    public static SceneObject Build()
    {
        var park = new SceneObject("park");
        park.Pose.LocalPosition = ParkPlan.Origin;
        park.Pose.LocalAngles = new Vector3(0, MainCameraView.Angles.Y - 180, 0);
        park.Add(new Surroundings { Light = Theme.Park.Name });

        // A tap beside everything must not go through to the town below.
        park.Add(new BoxCollider { Centre = -Vector3.UnitY, Size = new Vector3(LandSize, 1, LandSize) });
        var grounds = new SceneObject("grounds", park);
        ParkGrounds.Lay(grounds, LandSize);
        Seasons.PrepareNewYear(park, grounds);

        var view = new ParkLocationView { _fountainView = FountainView.Build(park), _streetLife = new SceneObject("street life", park) };
        foreach (var (number, site) in ParkPlan.Sites.Index()) view._parkBuildingViews[site.Id] = CityBuildingView.Build(park, site, number);
        AddRides(park, view._streetLife);
        TrafficSystem.Build(view._streetLife, Venue.All(site => view._parkBuildingViews[site.Id].IsBuilt));
        Train.Build(view._streetLife);
        park.Add(view);
        return park;
    }

    public static bool TryGetParkBuildingView(string id, out CityBuildingView view)
    {
        view = _instance?._parkBuildingViews.GetValueOrDefault(id)!;
        return view is not null;
    }

    public static bool TryGetFountainView(out FountainView view)
    {
        view = _instance?._fountainView!;
        return view is not null;
    }

    /// <summary>Nothing drives or walks while the player is at the factory.</summary>
    public static void SetVisited(bool isVisited) => _instance?._streetLife.SetActive(isVisited);

    /// <summary>It has snowed here when it has at the factory.</summary>
    protected override void OnCreate()
    {
        _instance = this;
        Get<LocationNewYearMeshChanger>()!.SetNewYear(ViewHolder.GetView<LocationView>() is { IsNewYear: true });
    }

    protected override void OnDestroy()
    {
        if (_instance == this) _instance = null;
    }

    private static void AddRides(SceneObject park, SceneObject streetLife)
    {
        ParkPlan.Put(park, "park/balloon", ParkPlan.Ride, ParkPlan.Paving, scale: BalloonScale);
        var wheel = ParkPlan.Add(streetLife, "wheel", ParkPlan.Mirror(ParkPlan.Ride), ParkPlan.Paving, yaw: -90);
        wheel.Pose.LocalScale = new Vector3(WheelScale);
        BigWheel.Build(wheel);

        // Its stand is part of the kept picture of the park, which must not change with every visit.
        wheel.Children[0].SetParent(park, keepWorldPose: true);
    }
}
