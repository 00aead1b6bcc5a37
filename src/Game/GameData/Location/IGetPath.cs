namespace Velmora.Game;

/// <summary>Finds the roads of the location.</summary>
public interface IGetPath;
