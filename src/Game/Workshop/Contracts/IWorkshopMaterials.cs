namespace Velmora.Game;

/// <summary>The store of the finished workshop.</summary>
public interface IWorkshopMaterials
{
    /// <summary>What all stages of the current blueprint take of it; 0 without one.</summary>
    int GetRequiredMaterialsForCurrentOrder(ProductType type);

    bool IsMaterialsAtMax(ProductType type);
}
