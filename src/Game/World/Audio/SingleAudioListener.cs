using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The player's ears, which go with the camera that is looking.</summary>
public sealed class SingleAudioListener : Component
{
    protected override void OnCreate()
    {
        Object.Add<AudioListener>();
        ViewHolder.AddView(this, 0);
    }
}
