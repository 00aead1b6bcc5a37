namespace Velmora.Game;

/// <summary>What is saved of the machines of one kind that are bought.</summary>
public sealed class ManufacturerSnapshots : BaseSnapshots<ManufacturerSnapshot, int>;

/// <summary>One oven, slicing or tempering machine.</summary>
public sealed class ManufacturerSnapshot : BaseSnapshot<int>
{
    /// <summary>The class of the machine's state, in lower case.</summary>
    public string? StateName;
    public bool HasProductsInProgress;
    public int CapsulesStored;
    public FinishedProduct[]? StoredFinishedProduct;
    public int Level, OptimizationLevel;

    /// <summary>The slice that is being tempered.</summary>
    public FinishedProduct? LoadedProduct;
}
