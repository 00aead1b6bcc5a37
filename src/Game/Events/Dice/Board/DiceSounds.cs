using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The sounds of the board. The car's motor and the ratchet under its wheels go on together, so there are two players.</summary>
public sealed class DiceSounds(SceneObject root)
{
    private readonly DiceGameAudioPlayerView _audio1 = new SceneObject("sounds", root).Add(new DiceGameAudioPlayerView { Radius = 0 });
    private readonly DiceGameSecondaryAudioPlayerView _audio2 = new SceneObject("ratchet", root)
        .Add(new DiceGameSecondaryAudioPlayerView { Radius = 0 });

    public void CallSound(string trigger) => AudioController.CallTriggerAt(trigger, _audio1);

    public void CallSound2(string trigger) => AudioController.CallTriggerAt(trigger, _audio2);

    public void StopSound(string trigger) => AudioController.StopTriggerAt(trigger, _audio1);

    public void StopSound2(string trigger) => AudioController.StopTriggerAt(trigger, _audio2);
}

public sealed class DiceGameAudioPlayerView : AudioPlayerView;

public sealed class DiceGameSecondaryAudioPlayerView : AudioPlayerView;
