using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The other cameras of a scene, which are off until they get the screen. The HUD makes room for each of them.</summary>
public sealed partial class CameraController
{
    /// <summary>Over the location's camera.</summary>
    private const float FrontDepth = 2;

    public void SwitchToLootboxCamera(bool state) => Show(ViewHolder.GetView<LootboxCameraView>()!, state);

    public void SwitchToMiniGame(bool state) => Replace(ViewHolder.GetView<MiniGameCameraView>()!, state);

    public void SwitchToDiceGameCamera(bool state)
    {
        Replace(ViewHolder.GetView<DiceGameCamera>()!, state);
        ViewHolder.GetView<EventSkyBackground>()?.SwitchCam(state);
    }

    /// <summary>A game within the game takes the player's eyes, ears and fingers from the location.</summary>
    private void Replace(BaseCameraView other, bool state)
    {
        Show(other, state);
        _mainCamera!.Camera.Enabled = !state;
        ViewHolder.GetView<InputView>()!.Object.SetActive(!state);
        var ears = ViewHolder.GetView<SingleAudioListener>()!;
        ears.Object.SetParent(state ? other.Camera.Object : _mainCamera.MovingObject);
        ears.Pose.LocalPosition = Vector3.Zero;
    }

    private static void Show(BaseCameraView other, bool state)
    {
        (other.Camera.Enabled, other.Camera.Depth) = (state, FrontDepth);
        ViewHolder.GetView<PanelHolder>()!.SetActiveTrulyAllHUDButtons(!state);
    }
}
