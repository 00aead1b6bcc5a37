using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Finds sounds by name.</summary>
public interface IGetAudioBundle
{
    /// <summary>The clip in the version of the current city.</summary>
    ISoundClip? GetAudioClipByName(string id);
}
