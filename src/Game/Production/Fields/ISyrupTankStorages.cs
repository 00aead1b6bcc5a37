namespace Velmora.Game;

/// <summary>The tanks as places to load and unload.</summary>
public interface ISyrupTankStorages;
