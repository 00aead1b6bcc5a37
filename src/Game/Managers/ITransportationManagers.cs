namespace Velmora.Game;

/// <summary>Finds the managers of the vehicles.</summary>
public interface ITransportationManagers;
