namespace Velmora.Game;

/// <summary>The depot for boxes of berries.</summary>
public interface IBoxesDepotStorages;
