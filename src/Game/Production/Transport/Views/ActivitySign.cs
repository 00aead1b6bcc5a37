using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Hovers over a vehicle that can sleep: a gauge of the time it still works, or a bubble while it sleeps.</summary>
public sealed class ActivitySign : Component
{
    /// <summary>World units for one of the interface.</summary>
    private const float Scale = .07f;

    /// <summary>Within which a tap finds the bubble, in world units.</summary>
    private const float BubbleRadius = 5;

    /// <summary>One tap wakes the whole fleet, so only its first vehicle calls for it aloud. The others stand close beside it.</summary>
    private const float SizeOfOthers = .5f;

    private static readonly AnimatorPlan Breathing = new AnimatorPlan()
        .State("sleep", new Clip("sleep", 1.8).With(Ease.InOut).Y(0, 16, 0).Scale(1, 1.08, 1), loops: true);

    [SceneData] private Bar _activityIndicator = null!;
    [SceneData] private SceneObject _sleepingFx = null!;
    [SceneData] private Collider _bubble = null!;

    /// <summary>The gauge, and the vehicle below it.</summary>
    [SceneData] private UiRect _reach = null!;

    /// <summary>Of its time that is left.</summary>
    public float Share
    {
        get;
        set
        {
            float share = Math.Clamp(value, 0, 1);
            if (share != field) _activityIndicator.Show(field = share);
        }
    }

    /// <param name="height">Above the ground.</param>
    public static ActivitySign Build(SceneObject vehicle, float height)
    {
        var canvas = Canvas.InWorld("sign", vehicle, Scale);
        canvas.Rect.LocalPosition = new Vector3(0, height, 0);
        var area = Area.On(canvas, Theme.Factory);
        var gauge = area.Bar(height: 24).At(0, 0, 96, 24, from: Corner.Middle);
        gauge.Get<Area>()!.Icon("booster/speed", 54).At(-24, 0, from: Corner.Left);
        var reach = area.Box("reach").At(0, -80, 200, 220, Corner.Middle);
        var sleep = area.Box("sleep").At(0, -30, 0, 0, Corner.Middle);
        var bubble = sleep.Plate("hud/bubble").At(0, 0, from: Corner.Middle);
        bubble.Icon("menu/idletransport", 78).At(0, 0, from: Corner.Middle);
        bubble.Object.Add(new Animator { Plan = Breathing });
        gauge.Object.SetActive(false);
        sleep.Object.SetActive(false);
        var ball = vehicle.Add(new SphereCollider { Centre = new Vector3(0, height + BubbleRadius / 2, 0), Radius = BubbleRadius, Enabled = false });
        return canvas.Add(new ActivitySign
        {
            _activityIndicator = gauge, _sleepingFx = sleep.Object, _bubble = ball, _reach = reach.Rect,
        });
    }

    /// <param name="id">Of the vehicle in its fleet.</param>
    public void SetId(int id) => _sleepingFx.Pose.LocalScale = new Vector3(id == 0 ? 1 : SizeOfOthers);

    public void ShowGauge(bool value) => _activityIndicator.Object.SetActiveOptimize(value);

    /// <summary>A tap on the bubble is one on its vehicle.</summary>
    public void ShowSleep(bool value)
    {
        _sleepingFx.SetActiveOptimize(value);
        _bubble.Enabled = value;
    }

    /// <summary>Faces the camera however its vehicle turns.</summary>
    protected override void OnLate()
    {
        bool isAwake = _activityIndicator.Object.ActiveSelf;
        if (isAwake || _sleepingFx.ActiveSelf) Pose.Angles = MainCameraView.Angles;
        if (isAwake && _reach.Covers(Touches.Pointer)) ViewHolder.GetView<WorldHint>()?.Explain(_activityIndicator.Rect, "energy.hud");
    }
}
