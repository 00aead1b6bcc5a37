namespace Velmora.Game;

/// <summary>The settings that concern the whole game.</summary>
public sealed class BasicGameDataContainer : IPartialGameDataContainer
{
    public BasicGameData Default { get; } = new();
}
