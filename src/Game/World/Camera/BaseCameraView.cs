using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A camera that the game turns to.</summary>
public abstract class BaseCameraView : Component
{
    [SceneData] private Camera? _camera;

    public Camera Camera { get => _camera!; init => _camera = value; }

    protected override void OnCreate() => ViewHolder.AddView(this, 0);
}
