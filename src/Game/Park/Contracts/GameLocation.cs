namespace Velmora.Game;

/// <summary>Where the player is, within one city.</summary>
public enum GameLocation
{
    Factory,
    Park,
}
