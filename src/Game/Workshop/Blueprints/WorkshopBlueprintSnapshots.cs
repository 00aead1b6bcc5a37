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

    /// <summary>The number that its next order will have.</summary>
    public int BuiltCount = 1;
    public BlueprintFragment[]? Fragments = [];
    private int _currentPrestige;

    public BlueprintState State =>
        Opened ? BlueprintState.FullOpened : _currentPrestige < ConditionPrestige ? BlueprintState.Locked : BlueprintState.PartiallyOpened;

    /// <summary>The tier that it asks for, by its name.</summary>
    public Phrase Condition => Phrase.Of("finish.stage.workshop", Phrase.Of($"prestige.name.{ConditionPrestige}.prestige"));

    public void SetPrestige(int tier) => _currentPrestige = tier;

    /// <summary>How many the player holds of the fragment at a place.</summary>
    public int CountAt(int position)
    {
        foreach (var fragment in Fragments ?? [])
            if (fragment.GridPosition == position) return Math.Max(0, fragment.Count);
        return 0;
    }

    /// <summary>Null for one that the player has never had.</summary>
    public BlueprintFragment? FindFragment(string fragmentID) => Array.Find(Fragments ?? [], fragment => fragment.FragmentID == fragmentID);

    public void AddFragment(string fragmentID)
    {
        if (FindFragment(fragmentID) is { } held) held.Count = Math.Max(0, held.Count) + 1;
        else Fragments = [.. Fragments ?? [], new() { FragmentID = fragmentID, Count = 1, GridPosition = BlueprintFragment.PositionOf(fragmentID) }];
    }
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

    public static string IdOf(string blueprintID, int position) => $"{blueprintID}_F_{position}";

    public static string BlueprintOf(string fragmentID) => fragmentID.Split('_')[0];

    public static int PositionOf(string fragmentID) => fragmentID.Split('_')[^1].ExtractInt();
}
