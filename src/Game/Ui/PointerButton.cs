using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Leads the player to a building: it stands at the edge of the screen and points there, or hops over it once it is in sight.</summary>
public sealed class PointerButton : ActivatePanelSimpleButton, ILayout
{
    /// <summary>How far it keeps from the edges, and in a tall window or below the middle of a wide one also from the HUD.</summary>
    private const float Margin = 205, HudTop = 420, HudBottom = 730, HudWidth = 1080;

    private static readonly AnimatorPlan Hop = new AnimatorPlan()
        .State("hop", new Clip("hop", .9).On("pointer").With(Ease.InOut).Y(96, 132, 96), loops: true);

    private readonly Dictionary<Type, PointerBehaviour> _behaviours = [];
    private PointerBehaviour? _currentBehaviour;
    private Animator _animator = null!;

    public Image ImagePrimary { get; private set; } = null!;
    public Image ImageSecondary { get; private set; } = null!;

    /// <summary>The building is in sight.</summary>
    public bool AnimatorEnabled => _animator.Enabled;

    public void Build(Area area)
    {
        const float Size = 130;
        area.At(0, 0, Size, Size, Corner.Middle);
        area.Object.Add(new Button());
        area.Object.Add<ClickSound>();
        var bubble = area.Plate("hud/bubble").At(0, 0, Size, Size, Corner.Middle);
        bubble.Icon("hud/point", 50).At(0, -36, from: Corner.Bottom);
        ImagePrimary = bubble.Get<Image>()!;
        bubble.Object.Name = "pointer";
        ImagePrimary.TakesHits = true;
        ImageSecondary = bubble.Icon("warehouse/hall", 92).At(0, 0, from: Corner.Middle);
        _animator = area.Object.Add(new Animator { Plan = Hop, Enabled = false });
        area.Object.SetActive(false);
    }

    public override void Initialize()
    {
        base.Initialize();
        SetButtonCallback(() => _currentBehaviour?.OnCLick());
    }

    /// <summary>The first of a class stays.</summary>
    public void RegisterBehaviour<T>(T behaviour) where T : PointerBehaviour => _behaviours.TryAdd(typeof(T), behaviour);

    public void SwitchBehaviour<T>() where T : PointerBehaviour
    {
        if (_currentBehaviour is T || !_behaviours.TryGetValue(typeof(T), out var behaviour)) return;
        _currentBehaviour = behaviour;
        behaviour.Setup(this);
    }

    /// <summary>Points from one place of the world to another.</summary>
    public void Setup(Camera camera, Vector3 origin, Vector3 target)
    {
        var canvas = Object.Parent!.Rect;
        bool isWide = canvas.Size.X > canvas.Size.Y;
        Vector3 from = camera.ToScreen(origin), to = camera.ToScreen(target);
        Vector2 half = canvas.Size / 2, place = canvas.FromScreen(new Vector2(to.X, to.Y)) - canvas.Low - half;
        bool isInView = _animator.Enabled = IsInView(camera.ToViewport(target), isWide) && !IsUnderDock(place, half);
        Object.SetActive(!isInView || _currentBehaviour is { ShowAnimation: true });
        float angle = isInView ? 0 : float.RadiansToDegrees(MathF.Atan2(from.X - to.X, to.Y - from.Y)) + 180;
        ImagePrimary.Rect.LocalAngles = new Vector3(0, 0, angle);
        ImageSecondary.Rect.LocalAngles = new Vector3(0, 0, -angle);
        if (!isInView) ImagePrimary.Rect.AnchoredPosition = Vector2.Zero;
        Rect.AnchoredPosition = isInView ? place : AtEdge(place, half, isWide);
    }

    /// <summary>Not at the edges, where the HUD leaves more of a wide window free.</summary>
    private static bool IsInView(Vector3 at, bool isWide)
    {
        var (side, top) = isWide ? (.07f, .9f) : (.21f, .7f);
        return at.Y >= .1f && at.Y <= top && at.X >= side && at.X <= 1 - side;
    }

    /// <summary>Behind the dock, or the tasks above it.</summary>
    private static bool IsUnderDock(Vector2 place, Vector2 half) => MathF.Abs(place.X) < HudWidth / 2 && place.Y + half.Y < HudBottom;

    private static Vector2 AtEdge(Vector2 place, Vector2 half, bool isWide)
    {
        bool isOverHud = !isWide || MathF.Abs(place.X) < HudWidth / 2 + Margin;
        var low = new Vector2(Margin, isOverHud ? HudBottom : Margin) - half;
        return Vector2.Clamp(place, low, half - new Vector2(Margin, isWide ? Margin : HudTop));
    }
}
