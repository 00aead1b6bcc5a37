namespace Velmora.Game;

/// <summary>The workshop, from building site to blueprints.</summary>
public interface IWorkshop
{
    WorkshopStage State { get; }

    /// <summary>It stands, and works with materials.</summary>
    bool IsCompleted => State == WorkshopStage.Completed;

    /// <summary>It has room for products, and the warehouse may offer to bring some.</summary>
    bool CanCreateWarehouseToWorkshopOrder { get; }

    /// <summary>The building site has all that its stage takes.</summary>
    bool CollectedEqualsRequired { get; }

    /// <summary>The builders have finished their stage.</summary>
    bool TimeIsUp { get; }

    /// <summary>Null until it is completed.</summary>
    IWorkshopMaterials? Materials { get; }

    /// <summary>Takes products or building material; a count of 0 announces the kind that is on its way.</summary>
    void CollectMaterials(ProductType type, int count);

    /// <param name="type">A building material, or the unified product.</param>
    int GetCollectedMaterialByType(ProductType type);

    /// <inheritdoc cref="GetCollectedMaterialByType"/>
    int GetStorageAvailableSpaceByType(ProductType type);

    /// <summary>The player taps its building.</summary>
    void ProcessInput();

    /// <summary>What a blueprint looks like, and the key of its name.</summary>
    (string Icon, string LocKey) GetBlueprintInfo(string id);

    /// <summary>It is completed, and the player has the fragments and the money for the blueprint's next level.</summary>
    bool CanUpgradeBlueprint(string id);

    /// <summary>Opens its window at the blueprints, and scrolls to this one.</summary>
    void ShowBlueprint(string id);

    /// <summary>The reward of an order was taken at least once.</summary>
    bool AnyOrderDone { get; }

    int GetStorageCapacityByType(ProductType type);
}
