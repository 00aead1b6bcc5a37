using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Takes the game from its start to the main scene.</summary>
public sealed class MainSceneLoadController : Component
{
    protected override void OnStart() => LoadCanvas.ChangeToScene(LoadCanvas.MainSceneName);
}
