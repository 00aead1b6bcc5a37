namespace Velmora.Game;

/// <summary>Buys fields.</summary>
public interface IBerryFields;
