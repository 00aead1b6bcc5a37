namespace Velmora.Game;

/// <summary>Puts aside a share of what the player spends.</summary>
public interface IPigBank;
