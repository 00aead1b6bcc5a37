namespace Velmora.Game;

/// <summary>Fills and opens boxes of rewards.</summary>
public interface ILootboxes;
