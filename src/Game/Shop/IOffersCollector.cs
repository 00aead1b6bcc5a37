namespace Velmora.Game;

/// <summary>Keeps offers that the player has but not yet used.</summary>
public interface IOffersCollector;
