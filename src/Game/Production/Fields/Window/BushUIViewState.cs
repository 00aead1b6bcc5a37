namespace Velmora.Game;

/// <summary>Whether the player can plant a tree, or knows it.</summary>
public enum BushUIViewState : byte
{
    Available,
    Unavailable,
    Hidden,
}
