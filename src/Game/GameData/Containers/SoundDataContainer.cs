namespace Velmora.Game;

/// <summary>The data of sounds.</summary>
public sealed class SoundDataContainer : IPartialGameDataContainer
{
    public readonly StringKeyArray<SoundData> Audio = new([]);
}
