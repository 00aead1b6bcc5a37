namespace Velmora.Game;

/// <summary>The money that the factory earns.</summary>
public interface ISoftCurrency;
