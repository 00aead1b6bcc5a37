using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lies over the whole screen, and keeps every press from what is behind it.</summary>
public sealed class TutorialTapPanel : Component, ILayout, IPressHandler, IReleaseHandler
{
    /// <summary>Hears where on the screen a press has ended.</summary>
    public Listeners<Vector2> Released { get; } = new();

    public void Build(Area area) => area.Inset().Object.Add(new Image { TakesHits = true });

    public void ToggleVisible(bool value) => Object.SetActive(value);

    public void OnPress(Touch touch) { }

    public void OnRelease(Touch touch) => Released.Raise(touch.Position);
}
