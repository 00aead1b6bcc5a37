using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One stage of the production lines: ovens, slicing or tempering machines. Each machine is a zone.</summary>
public interface IManufacturingLineBehaviour : ITakeStorageBehaviour<ManufacturingLoaderView>, IPurchaseManufacturer
{
    /// <summary>The stack of its products; null until the machine is bought.</summary>
    IFinishedProductStorage? GetFinishedProductStorage(int id);

    /// <summary>The piece on top of the stack, where the next machine's crane grabs it.</summary>
    Pose? GetProductViewToTake(int id);
}
