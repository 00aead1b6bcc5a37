using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Leads the player to a building: it stands at the edge of the screen and points there, or hops over it once it is in sight.</summary>
public sealed class PointerButton : ActivatePanelSimpleButton, ILayout
{
    /// <summary>How far it keeps from the edges, and in a tall window also from the upper part of the HUD.</summary>
    private const float Margin = 205, HudTop = 420;

    /// <summary>How high it stands over the lower part of the HUD: tasks above the dock, tasks beside it, and the dock alone.</summary>
    private const float OverTasks = 730, OverTasksBeside = 502, OverDock = 356;

    private static readonly AnimatorPlan Hop = new AnimatorPlan()
        .State("hop", new Clip("hop", .9).On("pointer").With(Ease.InOut).Y(96, 132, 96), loops: true);

    private readonly Dictionary<Type, PointerBehaviour> _behaviours = [];
    private PointerBehaviour? _currentBehaviour;
    private Animator _animator = null!;

    /// <summary>What the bubble holds. It does not turn with it.</summary>
    private Area _content = null!;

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
        _content = bubble.Box("content").Inset();
        ImageSecondary = _content.Icon("warehouse/hall", 92).At(0, 0, from: Corner.Middle);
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
        bool isUnderHud = place.Y + half.Y < TopOfHud(MathF.Abs(place.X), half.X);
        bool isInView = _animator.Enabled = IsInView(camera.ToViewport(target), isWide) && !isUnderHud;
        Object.SetActive(!isInView || _currentBehaviour is { ShowAnimation: true });
        float angle = isInView ? 0 : float.RadiansToDegrees(MathF.Atan2(from.X - to.X, to.Y - from.Y)) + 180;
        ImagePrimary.Rect.LocalAngles = new Vector3(0, 0, angle);
        _content.Rect.LocalAngles = new Vector3(0, 0, -angle);
        if (!isInView) ImagePrimary.Rect.AnchoredPosition = Vector2.Zero;
        Rect.AnchoredPosition = isInView ? place : AtEdge(place, half, isWide);
    }

    /// <summary>Not at the edges, where the HUD leaves more of a wide window free.</summary>
    private static bool IsInView(Vector3 at, bool isWide)
    {
        var (side, top) = isWide ? (.07f, .9f) : (.21f, .7f);
        return at.Y >= .1f && at.Y <= top && at.X >= side && at.X <= 1 - side;
    }

    private static Vector2 AtEdge(Vector2 place, Vector2 half, bool isWide)
    {
        float aside = MathF.Abs(place.X);
        float foot = isWide ? Math.Max(Margin, Math.Max(TopOfHud(aside, half.X), TopOfHud(aside - Margin, half.X))) : OverTasks;
        return Vector2.Clamp(place, new Vector2(Margin, foot) - half, half - new Vector2(Margin, isWide ? Margin : HudTop));
    }

    /// <summary>How high the dock and the tasks reach, with the pointer's own height, so far from the middle of the window.</summary>
    private static float TopOfHud(float aside, float half)
    {
        if (BesideDock.HasRoom && half - aside < BesideDock.Usual + Margin / 2) return OverTasksBeside;
        if (aside < BesideDock.Frame / 2) return BesideDock.HasRoom ? OverDock : OverTasks;
        return 0;
    }
}
