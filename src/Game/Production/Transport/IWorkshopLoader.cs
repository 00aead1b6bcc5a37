namespace Velmora.Game;

/// <summary>The workshop's loaders.</summary>
public interface IWorkshopLoader : IAwakeEntities, ITransportsController;
