namespace Velmora.Game;

/// <summary>Finds the managers of production and what they add.</summary>
public interface IManufacturerManagers;
