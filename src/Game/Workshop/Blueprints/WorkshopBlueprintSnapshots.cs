namespace Velmora.Game;

/// <summary>What is saved of the blueprints.</summary>
public sealed class WorkshopBlueprintSnapshots : BaseSnapshots<WorkshopBlueprintSnapshot, string>;

/// <summary>One blueprint; its ID is its name.</summary>
public sealed class WorkshopBlueprintSnapshot : BaseSnapshot<string>
{
    public int UsedCount;
    public bool Opened;
    public int CurrentExp;
    public int Level = 1;

    /// <summary>The prestige tier from which it may be opened.</summary>
    public int ConditionPrestige;
    public int BuiltCount = 1;
    public BlueprintFragment[]? Fragments = [];
    private int _currentPrestige;

    public BlueprintState State =>
        Opened ? BlueprintState.FullOpened : _currentPrestige < ConditionPrestige ? BlueprintState.Locked : BlueprintState.PartiallyOpened;

    public void SetPrestige(int tier) => _currentPrestige = tier;
}

/// <summary>Whether a blueprint may be built, may be opened, or needs a higher prestige.</summary>
public enum BlueprintState
{
    FullOpened,
    PartiallyOpened,
    Locked,
}

/// <summary>A piece of a blueprint, and how many of it the player holds.</summary>
public sealed class BlueprintFragment
{
    public string? FragmentID;
    public int Count;

    /// <summary>The number in its ID.</summary>
    public int GridPosition;
}
