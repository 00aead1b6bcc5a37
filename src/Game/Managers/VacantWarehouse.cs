/*
 * Answers for a warehouse without a manager with fixed neutral values: locked, level 0, a modifier
 * of 1 and no extra storage.
 */
namespace Velmora.Game;

/// <summary>The warehouse while nobody runs it.</summary>
internal sealed class VacantWarehouse : IStorageManager
{
    public string ID => "Storage.Manager";

    public string NameID => "";

    public string IconID => "";

    public string AnalyticsId => "";

    public Rarity CardRarity => default;

    public int Level => 0;

    public bool IsUnlocked => false;

    public bool IsAutomated { get => false; set { } }

    public bool CanBeAutomated => false;

    public int AutomationLevelRequirement => 1;

    public double Modifier => 1;

    public int StorageModifier2 => 0;

    public int StorageModifier3 => 0;

    /// <summary>
    /// Id 2 holds 5 and any other id holds 10; the id is not checked.
    /// </summary>
    public int GetStorageCapacity(int id) => id == 2 ? 5 : 10;

    public void IncrementUnlockCondition() { }

    /// <summary>
    /// The callback is dropped, since nothing here ever changes.
    /// </summary>
    public void AddOnManagerAnyStateChangeCallback(Action callback) { }

    public void AddOnAutomationStateChangeCallback(Action<bool> callback) { }
}
