using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Builds a manager with a place of their own in the town, where they stand as long as they are hired.</summary>
internal static class HiredManager
{
    /// <summary>Degrees to the camera.</summary>
    private const float Yaw = 45;

    private static readonly AnimatorPlan ComeAndGo = new AnimatorPlan()
        .State("stand")
        .State("building", new Clip("building", .4).Scale(0, 1.1, 1)).FromAny("building").To("stand")
        .State("remove", new Clip("remove", .4).Scale(1, 1.1, 0)).FromAny("remove");

    public static void Build(SceneObject place, string person)
    {
        var manager = new SceneObject("manager", place);
        manager.Pose.LocalAngles = new(0, Yaw, 0);
        manager.SetActive(false);
        var figure = Figure.Build(person, FigurePlans.Business, manager);
        figure.Add<BusinnesAnimations>();
        manager.Add(new Animator { Plan = ComeAndGo });
        place.Add(new ManagerView { _manager_obj = manager.Add(new ManagerAnimations { _renderer = figure }) });
    }
}
