namespace Velmora.Game;

/// <summary>The cities that open for a while.</summary>
public interface ICityEvents;
