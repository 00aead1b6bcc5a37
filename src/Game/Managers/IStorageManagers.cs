namespace Velmora.Game;

/// <summary>Finds the managers of the warehouse.</summary>
public interface IStorageManagers;
