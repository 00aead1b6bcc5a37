namespace Velmora.Game;

/// <summary>The hints of the loading screen.</summary>
public sealed class HintsDataContainer : IPartialGameDataContainer
{
    public readonly StringKeyArray<HintsData> Hints = new([]);
}
