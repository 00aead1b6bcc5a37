/*
 * Switches from the town to each other camera and back, and checks what the player can see, touch
 * and hear. Senses gathers these four facts into one tuple, so each switch is compared as a whole.
 * The lootbox is drawn over a town that keeps running, while the two other games stop the town's
 * camera and input.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class CameraSwitcherTests : IDisposable
{
    private readonly WorldGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_lootbox_opens_in_front_of_the_town_and_another_game_takes_its_place()
    {
        var switcher = _game.Game.Switcher;
        (Action<bool> Switch, BaseCameraView View, bool TownStays)[] others =
        [
            (switcher.SwitchToLootboxCamera, ViewHolder.GetView<LootboxCameraView>()!, true),
            (switcher.SwitchToMiniGame, Add(static camera => new MiniGameCameraView { Camera = camera }), false),
            (switcher.SwitchToDiceGameCamera, Add(static camera => new DiceGameCamera { Camera = camera }), false),
        ];
        foreach (var (turn, other, townStays) in others)
        {
            turn(true);
            // The greater depth puts the other camera's picture over that of the town.
            Assert.True(other.Camera.Running && other.Camera.Depth > _game.View.Camera.Depth);
            // The HUD goes in every case, but the listener moves to the other camera only when the
            // town stops.
            Assert.Equal((townStays, townStays, false, (townStays ? _game.View : other).Camera.Pose.Position), Senses());

            turn(false);
            Assert.False(other.Camera.Running);
            Assert.Equal((true, true, true, _game.View.Camera.Pose.Position), Senses());
        }
    }

    /// <summary>
    /// The camera starts disabled, so only the switcher can set it running. Its height of 900 keeps
    /// it apart from the town's camera, so the listener's position tells which one it follows.
    /// </summary>
    private BaseCameraView Add(Func<Camera, BaseCameraView> view)
    {
        var place = new SceneObject("other camera");
        place.Pose.LocalPosition = new Vector3(0, 900, 0);
        var added = place.Add(view(place.Add(new Camera { Enabled = false })));
        _game.Host.Add(place);
        return added;
    }

    private (bool SeesTown, bool TouchesTown, bool SeesHud, Vector3 Ears) Senses() => (
        _game.View.Camera.Running, ViewHolder.GetView<InputView>()!.Running,
        Scenes.Active.All<ActivateButtonsHolder>().Length > 0, ViewHolder.GetView<SingleAudioListener>()!.Pose.Position);
}
