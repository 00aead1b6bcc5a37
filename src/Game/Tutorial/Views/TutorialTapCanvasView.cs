using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>While a lesson runs it takes all taps, and passes on only those that are meant for the thing under the arrow.</summary>
public sealed class TutorialTapCanvasView : Component, ILayout
{
    private const float RayLength = 1000;

    /// <summary>A tap on the arrow, or just beside the thing, counts as well.</summary>
    private const float AreaWidth = 300, AreaHeight = 440;

    /// <summary>Seconds for which whoever has tapped elsewhere reads where to tap.</summary>
    private const double CallSeconds = 2.5;

    private TutorialTapPanel _tapPanel = null!;
    private Button _arrowArea = null!;
    private Area _call = null!;
    private TapRing _ring = null!;
    private Tween? _callTime;
    private SceneObject? _thing;
    private Vector3 _spot;

    /// <summary>Hears the thing that is on offer.</summary>
    public Listeners<SceneObject> Tapped { get; } = new();

    /// <summary>Hears where the player clicks while nothing is on offer.</summary>
    public Listeners<Vector2> TappedAside { get; } = new();

    private static Camera Camera => ViewHolder.GetView<MainCameraView>()!.Camera;

    public void Build(Area area)
    {
        _tapPanel = area.Add<TutorialTapPanel>().Hidden();
        _ring = area.Add<TapRing>().Inset();
        var spot = area.Box("arrow area").Sized(AreaWidth, AreaHeight).Hidden();
        _arrowArea = spot.Object.Add(new Button());
        _arrowArea.Object.Add(new Image { TakesHits = true });
        _call = spot.Box("call").At(0, 0, height: 0, from: Corner.Bottom).Hidden();
        _call.Tooltip("first.tutor", AreaWidth).At(0, 0, from: Corner.Top);
    }

    /// <param name="letGo">Asked when the player clicks on something else: gets out of his way, or answers false.</param>
    public void SetOnPress(Func<bool> letGo) => _tapPanel.Pressed.Add(() =>
    {
        if ((BehindLesson.HasButton(Touches.Pointer) || BehindLesson.HasThing(Touches.Pointer)) && letGo()) Pointer.PassOn();
    });

    public void SetBlocking(bool value) => _tapPanel.ToggleVisible(value);

    /// <param name="spot">Where the arrow points, in the world.</param>
    public void Offer(SceneObject thing, Vector3 spot)
    {
        _thing = thing;
        _spot = spot;
        _arrowArea.Object.SetActive(true);
        _call.Hidden();
        OnLate();
    }

    /// <summary>The thing that is on offer has been tapped.</summary>
    public void Tap()
    {
        if (_thing is not null) Tapped.Raise(_thing);
    }

    /// <param name="spot">Where the arrow points, in the world.</param>
    /// <param name="point">On the screen. It may lie on the thing, on its arrow or just beside them.</param>
    public bool IsMeantFor(SceneObject thing, Vector3 spot, Vector2 point)
    {
        var aside = Vector2.Abs(Rect.FromScreen(point) - PlaceOf(spot));
        return (aside.X <= AreaWidth / 2 && aside.Y <= AreaHeight / 2) || IsOn(thing, point);
    }

    public void Withdraw()
    {
        _thing = null;
        _arrowArea.Object.SetActive(false);
    }

    protected override void OnCreate()
    {
        ViewHolder.AddView(this, 0);
        _arrowArea.Clicked.Add(Tap);
        _tapPanel.Released.Add(OnReleased);
    }

    protected override void OnLate()
    {
        if (_thing is not null) _arrowArea.Rect.AnchoredPosition = PlaceOf(_spot);
    }

    private static bool IsOn(SceneObject thing, Vector2 point) => Picking.Nearest(Camera.RayThrough(point), RayLength)?.Object == thing;

    private Vector2 PlaceOf(Vector3 spot)
    {
        var seen = Camera.ToScreen(spot);
        return Rect.FromScreen(new Vector2(seen.X, seen.Y));
    }

    private void OnReleased(Vector2 point)
    {
        if (_thing is null)
        {
            TappedAside.Raise(point);
            _ring.Spread(point);
        }
        else if (IsOn(_thing, point)) Tap();
        else Call();
    }

    private void Call()
    {
        _call.Object.SetActive(true);
        _call.Pose.PopUp();
        _callTime?.Kill();
        _callTime = this.Over(CallSeconds, static _ => { }).OnEnd(() => _call.Hidden());
    }
}
