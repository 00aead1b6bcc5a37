namespace Velmora.Game;

/// <summary>The pit for capsules of syrup.</summary>
public interface IPitStorage;
