using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Finds sounds by name.</summary>
public interface IGetAudioBundle
{
    /// <summary>As it sounds in this city.</summary>
    ISoundClip? GetAudioClipByName(string id);
}
