using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>While a lesson runs it takes all taps, and passes on only those that are meant for the thing under the arrow.</summary>
public sealed class TutorialTapCanvasView : Component, ILayout
{
    private const float RayLength = 1000;

    /// <summary>A tap on the arrow, or just beside the thing, counts as well.</summary>
    private const float AreaWidth = 300, AreaHeight = 440;

    private TutorialTapPanel _tapPanel = null!;
    private Button _arrowArea = null!;
    private SceneObject? _thing;
    private Vector3 _spot;

    /// <summary>Hears the thing that is on offer.</summary>
    public Listeners<SceneObject> Tapped { get; } = new();

    private static Camera Camera => ViewHolder.GetView<MainCameraView>()!.Camera;

    public void Build(Area area)
    {
        _tapPanel = area.Add<TutorialTapPanel>().Hidden();
        _arrowArea = area.Box("arrow area").Sized(AreaWidth, AreaHeight).Hidden().Object.Add(new Button());
        _arrowArea.Object.Add(new Image { TakesHits = true });
    }

    public void SetBlocking(bool value) => _tapPanel.ToggleVisible(value);

    /// <param name="spot">Where the arrow points, in the world.</param>
    public void Offer(SceneObject thing, Vector3 spot)
    {
        _thing = thing;
        _spot = spot;
        _arrowArea.Object.SetActive(true);
        OnLate();
    }

    public void Withdraw()
    {
        _thing = null;
        _arrowArea.Object.SetActive(false);
    }

    protected override void OnCreate()
    {
        ViewHolder.AddView(this, 0);
        _arrowArea.Clicked.Add(() => Tapped.Raise(_thing!));
        _tapPanel.Released.Add(OnReleased);
    }

    protected override void OnLate()
    {
        if (_thing is null) return;
        var seen = Camera.ToScreen(_spot);
        _arrowArea.Rect.AnchoredPosition = Rect.FromScreen(new Vector2(seen.X, seen.Y));
    }

    private void OnReleased(Vector2 point)
    {
        if (_thing is not null && Picking.Nearest(Camera.RayThrough(point), RayLength)?.Object == _thing) Tapped.Raise(_thing);
    }
}
