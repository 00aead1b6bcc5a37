namespace Velmora.Game;

/// <summary>Finds the managers of the workshop.</summary>
public interface IWorkshopManagers;
