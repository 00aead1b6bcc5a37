using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The surface behind the whole interface: what is pressed on it was meant for the world.</summary>
public sealed class InputView : Component, IPressHandler, IReleaseHandler
{
    private readonly Listeners<Vector2> _onPointerDown = new(), _onPointerUp = new();

    public static SceneObject Build()
    {
        var surface = SceneObject.Ui("touch surface");
        surface.Add(new Canvas { Order = -1 });
        surface.Add(new Image { TakesHits = true });
        surface.Add<InputView>();
        return surface;
    }

    /// <summary>Hears where on the screen a press begins.</summary>
    public void SubToOnPointerDown(Action<Vector2> listener) => _onPointerDown.Add(listener);

    /// <summary>Hears where a press that began on it ends, on the screen.</summary>
    public void SubToOnPointerUp(Action<Vector2> listener) => _onPointerUp.Add(listener);

    public void OnPress(Touch touch) => _onPointerDown.Raise(touch.Position);

    public void OnRelease(Touch touch) => _onPointerUp.Raise(touch.Position);

    protected override void OnCreate() => ViewHolder.AddView(this, 0);
}
