namespace Velmora.Game;

/// <summary>The texts of the game in all its languages.</summary>
public sealed class LocalizationDataContainer : IPartialGameDataContainer
{
    public readonly StringKeyArray<LocalizationData> Texts = new([]);
}
