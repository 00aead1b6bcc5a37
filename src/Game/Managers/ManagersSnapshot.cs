namespace Velmora.Game;

/// <summary>What is saved of the managers.</summary>
public sealed class ManagersSnapshot : BaseSnapshots<ManagerSnapshot, string>
{
    public ManagerSnapshot? GetManagerSnapshot(string id) => Array.Find(Snapshots, manager => manager.ID == id);
}

/// <summary>One manager.</summary>
public sealed class ManagerSnapshot : BaseSnapshot<string>
{
    public int Level;

    /// <summary>Towards the next level.</summary>
    public int CardsCollected;
    public bool IsUnlocked, IsActive;
    public int UnlockConditionCounter;
    public GameTimestamp? CooldownEnd;
}
