namespace Velmora.Game;

/// <summary>Tells where the player is: at the factory or in the park.</summary>
public interface ICurrentLocation
{
    GameLocation CurrentLocation { get; }
}
