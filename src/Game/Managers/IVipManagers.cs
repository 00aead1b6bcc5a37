namespace Velmora.Game;

/// <summary>Finds the managers that only club members have.</summary>
public interface IVipManagers;
