using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Leads the player to a building that is out of sight: it stands at the edge of the screen and points there.</summary>
public sealed class PointerButton : ActivatePanelSimpleButton, ILayout
{
    private readonly Dictionary<Type, PointerBehaviour> _behaviours = [];
    private PointerBehaviour? _currentBehaviour;
    private Area _iconPrimary = null!, _iconSecondary = null!;
    private int _clampWidth, _clampHeight1, _clampHeight2;

    public Image ImagePrimary { get; private set; } = null!;
    public Image ImageSecondary { get; private set; } = null!;

    public void Build(Area area)
    {
        const float Size = 130, Point = 34;
        area.At(0, 0, Size, Size, Corner.Top);
        area.Object.Add(new Image { TakesHits = true });
        area.Object.Add(new Button());
        area.Object.Add<ClickSound>();
        _iconPrimary = area.Box("pointer").At(0, 0, Size, Size, Corner.Middle);
        _iconPrimary.Icon("hud/point", Point * 1.4f).At(0, -Point - 4, from: Corner.Bottom);
        ImagePrimary = _iconPrimary.Plate("hud/bubble").At(0, 0, Size, Size, Corner.Middle).Get<Image>()!;
        _iconSecondary = _iconPrimary.Box("icon").At(0, 0, 84, 84, Corner.Middle);
        ImageSecondary = _iconSecondary.Icon("sign/warehouse", 84).At(0, 0, from: Corner.Middle);
        area.Object.SetActive(false);
    }

    /// <param name="canvas">The size of the canvas that it moves on.</param>
    public void Initialize(Vector2 canvas)
    {
        base.Initialize();
        _clampWidth = (int)(canvas.X * .5f * .62f);
        (_clampHeight1, _clampHeight2) = (-420, (int)(canvas.Y * -.96f) + 150);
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
        Vector3 from = camera.ToScreen(origin), to = camera.ToScreen(target), seen = camera.ToViewport(target);
        bool isInView = seen is { Y: >= .1f and <= .7f, X: >= .21f and <= .79f };
        Object.SetActive(!isInView || _currentBehaviour is { ShowAnimation: true });
        float angle = isInView ? 0 : MathF.Atan2(from.X - to.X, to.Y - from.Y) * 180 / MathF.PI + 180;
        (_iconPrimary.Rect.LocalAngles, _iconSecondary.Rect.LocalAngles) = (new Vector3(0, 0, angle), new Vector3(0, 0, -angle));

        var parent = Object.Parent!.Rect;
        var place = parent.FromScreen(new Vector2(to.X, to.Y)) - new Vector2((parent.Low.X + parent.High.X) / 2, parent.High.Y);
        Rect.AnchoredPosition = isInView ? place : new Vector2(Math.Clamp(place.X, -_clampWidth, _clampWidth), Math.Clamp(place.Y, _clampHeight2, _clampHeight1));
    }
}
