namespace Velmora.Game;

/// <summary>Sets how loud music and sounds are, from 0 to 1.</summary>
public interface IAudioController
{
    float MusicVolume { get; set; }

    float SoundVolume { get; set; }
}
