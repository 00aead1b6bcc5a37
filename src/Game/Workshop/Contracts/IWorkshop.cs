namespace Velmora.Game;

/// <summary>The workshop, from building site to blueprints. The cities of events have none.</summary>
public interface IWorkshop
{
    event Action? OnOrderTakeReward;

    /// <summary>A blueprint was opened, or has a new level.</summary>
    event Action? OnBluePrintUpgrade;

    /// <summary>It has started as a site or as a house, or the site has become the house.</summary>
    event Action? OnBehaviourChange;

    WorkshopStage State { get; }

    /// <summary>The stages of its construction that are finished, from 0 to 2.</summary>
    int Level { get; }

    /// <summary>It stands, and works with materials.</summary>
    bool IsCompleted => State == WorkshopStage.Completed;

    /// <summary>The key of the reminder of what is being built, and the seconds that it still takes; no key while nothing is.</summary>
    (string? Key, long Seconds) TimeUntilComplete { get; }

    // ---------- the building site ----------

    /// <summary>The building site has all that its stage takes.</summary>
    bool CollectedEqualsRequired { get; }

    /// <summary>The builders have finished their stage.</summary>
    bool TimeIsUp { get; }

    /// <summary>The last stage is built, and waits for the player.</summary>
    bool IsWorkshopInConstructionBuildingEnded { get; }

    /// <summary>Finishes the stage whose time is up, as its button does.</summary>
    void WorkshopInConstructionStartBuild();

    // ---------- materials ----------

    /// <summary>It has room for products, and the warehouse may offer to bring some.</summary>
    bool CanCreateWarehouseToWorkshopOrder { get; }

    /// <summary>Null until it is completed.</summary>
    IWorkshopMaterials? Materials { get; }

    /// <summary>Takes products or building material; a count of 0 announces the kind that is on its way.</summary>
    void CollectMaterials(ProductType type, int count);

    /// <summary>Building material that was bought or won: it is kept whatever the room, and also before the workshop stands.</summary>
    void AddPurchasedMaterials(ProductType type, int count);

    /// <param name="type">A building material, or the unified product.</param>
    int GetCollectedMaterialByType(ProductType type);

    /// <inheritdoc cref="GetCollectedMaterialByType"/>
    int GetStorageAvailableSpaceByType(ProductType type);

    /// <inheritdoc cref="GetCollectedMaterialByType"/>
    int GetStorageCapacityByType(ProductType type);

    // ---------- orders and blueprints ----------

    /// <summary>The reward of an order was taken at least once.</summary>
    bool AnyOrderDone { get; }

    int GetCompletedOrders { get; }

    /// <summary>Those that the player's tier allows, opened or not; null until it is completed.</summary>
    string[]? AvailableBlueprints { get; }

    /// <summary>What a blueprint looks like, and the key of its name.</summary>
    (string Icon, string LocKey) GetBlueprintInfo(string id);

    /// <summary>Whether the player has a blueprint, and the tier that it asks for in words.</summary>
    (BlueprintState State, Phrase Condition) GetBlueprintCondition(string id);

    /// <summary>It is completed, and the player has the fragments and the money for the blueprint's next level.</summary>
    bool CanUpgradeBlueprint(string id);

    /// <summary>Opens a blueprint without its fragments.</summary>
    void UnlockBlueprint(string blueprintID);

    /// <summary>Like all that follows about fragments, it is an error before the workshop is completed.</summary>
    void AddBlueprintFragment(string blueprintID, string fragmentID);

    void AddAllBlueprintFragments(string blueprintID);

    string GetRandomBlueprintFragment(string blueprintID);

    /// <summary>1 for a fragment that the player has had and used up, otherwise 0.</summary>
    float GetBlueprintFragmentRatio(string fragmentID);

    // ---------- the ways to it ----------

    /// <summary>The player taps its building.</summary>
    void ProcessInput();

    /// <summary>Opens the building site as the second oven would; nothing happens once the workshop stands.</summary>
    void NotifyManufacturerBuilt();

    /// <summary>While the camera is on its way there already, nothing happens.</summary>
    void CenterCamera();

    /// <summary>Opens its window at the blueprints, and scrolls to this one.</summary>
    void ShowBlueprint(string id);
}
