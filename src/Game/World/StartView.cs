using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The factory's town under the player's hands.</summary>
public static class StartView
{
    public static void Open()
    {
        var camera = MainCameraView.Build();
        camera.Add<CameraHands>();
        Scenes.Enter(Scenes.Active, FactoryTown.Build(), camera);
    }
}
