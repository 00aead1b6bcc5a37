namespace Velmora.Game;

/// <summary>Hires the manager who works while the player is away.</summary>
public interface IOfflineManagerOffer;
