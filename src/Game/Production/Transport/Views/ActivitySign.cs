using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Hovers over a vehicle that can sleep: a gauge of the time it still works, or a bubble while it sleeps.</summary>
public sealed class ActivitySign : Component
{
    /// <summary>World units for one of the interface.</summary>
    private const float Scale = .07f;

    /// <summary>Within which a tap finds the bubble, and the bubble with its words, in world units.</summary>
    private const float BubbleRadius = 5, WordsRadius = 7;

    private static readonly AnimatorPlan Breathing = new AnimatorPlan()
        .State("sleep", new Clip("sleep", 1.8).With(Ease.InOut).Y(0, 16, 0).Scale(1, 1.08, 1), loops: true);

    [SceneData] private Bar _activityIndicator = null!;
    [SceneData] private SceneObject _sleepingFx = null!;
    [SceneData] private Sign _words = null!;
    [SceneData] private SphereCollider _bubble = null!;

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

    public bool AsksToBeWoken => _words.Object.ActiveSelf;

    /// <param name="height">Above the ground.</param>
    public static ActivitySign Build(SceneObject vehicle, float height)
    {
        var canvas = Canvas.InWorld("sign", vehicle, Scale);
        canvas.Rect.LocalPosition = new Vector3(0, height, 0);
        var area = Area.On(canvas, Theme.Factory);
        var gauge = area.Bar(height: 24).At(0, 0, 96, 24, from: Corner.Middle);
        var bubble = area.Plate("hud/bubble").At(0, -30, from: Corner.Middle);
        bubble.Icon("menu/idletransport", 78).At(0, 0, from: Corner.Middle);
        bubble.Object.Add(new Animator { Plan = Breathing });
        var words = area.Sticker("wake.equip", Tint.Green, TextSize.Large).At(0, 44, from: Corner.Middle);
        gauge.Object.SetActive(false);
        bubble.Object.SetActive(false);
        words.Object.SetActive(false);
        var reach = vehicle.Add(new SphereCollider { Centre = new Vector3(0, height + BubbleRadius / 2, 0), Radius = BubbleRadius, Enabled = false });
        return canvas.Add(new ActivitySign { _activityIndicator = gauge, _sleepingFx = bubble.Object, _words = words, _bubble = reach });
    }

    public void ShowGauge(bool value) => _activityIndicator.Object.SetActiveOptimize(value);

    /// <summary>A tap on the bubble is one on its vehicle.</summary>
    public void ShowSleep(bool value)
    {
        _sleepingFx.SetActiveOptimize(value);
        _bubble.Enabled = value;
        if (value) return;
        _words.Object.SetActiveOptimize(false);
        _bubble.Radius = BubbleRadius;
    }

    public void AskToBeWoken()
    {
        if (!_sleepingFx.ActiveSelf) return; // woken while the camera was on its way
        _words.Object.SetActive(true);
        _bubble.Radius = WordsRadius;
    }

    /// <summary>Faces the camera however its vehicle turns.</summary>
    protected override void OnLate()
    {
        if (_sleepingFx.ActiveSelf || _activityIndicator.Object.ActiveSelf) Pose.Angles = MainCameraView.Angles;
    }
}
