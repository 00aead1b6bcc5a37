namespace Velmora.Game;

/// <summary>The workshop's loaders.</summary>
public interface IWorkshopLoader : ISleepingFleet, ITransportsController, IProductCarriers;
