namespace Velmora.Game;

/// <summary>Finds the managers of the workshop, which only the factory has.</summary>
public interface IWorkshopManagers
{
    /// <summary>Those of its orders, its loader and its store.</summary>
    IManager[] GetAllWorkshopManagers { get; }

    IWorkshopStorageManager GetStorageManager { get; }

    IWorkshopManager GetManagerByType(WorkshopManagerType type);
}
