using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Darkens everything behind it while something else is shown, with a soft beginning and end.</summary>
internal sealed class Shade : Component
{
    public const float FadeTime = .16f;

    private float _depth;
    private int _usualPlace;

    [field: SceneData] public Component Follows { get; init; } = null!;

    /// <summary>Darkens the windows behind one that lies over them; without one it lies under all windows.</summary>
    public void LieUnder(SceneObject? window)
    {
        Object.SiblingIndex = _usualPlace;
        if (window is not null && window.Parent == Object.Parent) Object.SiblingIndex = window.SiblingIndex - 1;
    }

    protected override void OnCreate() => _usualPlace = Object.SiblingIndex;

    protected override void OnFrame()
    {
        float step = Clock.RealDelta / FadeTime;
        _depth = Math.Clamp(_depth + (Follows.Object.ActiveSelf ? step : -step), 0, 1);
        Get<Image>()!.Colour = Colour.White.WithAlpha(_depth);
    }
}
