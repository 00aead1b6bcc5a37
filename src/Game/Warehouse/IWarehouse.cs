namespace Velmora.Game;

/// <summary>The three stacks of finished products.</summary>
public interface IWarehouse
{
    /// <summary>The player has claimed the reward of an order.</summary>
    event Action? OnOrderComplete;

    /// <summary>The order that loaders deliver to.</summary>
    IOrder? CurrentOrder { get; }

    /// <summary>There are sales to choose from, or the chosen one is under way.</summary>
    bool ManualOrderIsAvailable { get; }

    /// <summary>The player has taken a sale, and not claimed its reward yet.</summary>
    bool HasOpenSale { get; }

    /// <summary>A sale has been delivered, and its reward waits for the player.</summary>
    bool HasUnclaimedSale { get; }

    /// <summary>What all stacks can carry.</summary>
    int TotalCapacity { get; }

    /// <summary>How much more they can carry.</summary>
    float TotalFreeSpace { get; }

    /// <summary>Pieces of all kinds.</summary>
    int TotalStoredItems { get; }

    /// <summary>The lightest stack with room; null when all are full.</summary>
    int? GetStorageToAdd();

    /// <summary>All stacks, in the order in which loaders look at them.</summary>
    IReadOnlyList<int> GetStorageToTakeList(bool fromTop);

    /// <summary>What a stack holds, as it weighs.</summary>
    float GetLoadWeight(int stack);

    /// <summary>How many more of a kind a stack takes.</summary>
    int GetStorageAvailableSpace(int stack, ProductType type);

    int ItemsInStorage(int stack, ProductType type);

    /// <summary>Pieces of a kind on all stacks.</summary>
    int GetStoredProductTypeCount(ProductType type);

    /// <summary>What they are worth before they are ordered.</summary>
    double GetEstimatedCostByType(ProductType type);

    /// <summary>Some vehicle of any fleet carries this kind.</summary>
    bool LoadersHaveProductTypeLoaded(ProductType type);

    /// <summary>Takes products off a loader, one after the other. What finds no room stays on it.</summary>
    void AddToStorage(
        int stack, IReadOnlyList<FinishedProduct> products, IFinishedProductLoaderView view, Action<FinishedProduct>? onEach, Action? onCompleted);

    /// <summary>Puts products on a loader, one after the other.</summary>
    void TakeFromStorage(
        int stack, int count, ProductType type, IFinishedProductLoaderView view, Action<FinishedProduct>? onEach, Action? onCompleted);

    /// <summary>Gives these kinds up: the player's order for them gets what is left, and the rest is sold at once.</summary>
    void RemoveProductType(params IReadOnlyList<ProductType> types);

    /// <summary>The lesson about a full warehouse needs an empty queue, and no wait for offers.</summary>
    void PrepareForFullWorkshopTutorialStep();
}
