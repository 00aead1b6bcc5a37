namespace Velmora.Game;

/// <summary>A blueprint as the player has it: its rows of the sheets, and what is saved of it.</summary>
public sealed record Blueprint(WorkshopBlueprintData Data, BlueprintUpgradeData Upgrades, WorkshopBlueprintSnapshot Snapshot)
{
    /// <summary>The player has it from the start.</summary>
    public const string First = "BasePrint";

    public string ID => Data.Name;

    public bool IsOpened => Snapshot.Opened;

    public int MaxLevel => Upgrades.LevelData[^1].Level;

    public bool IsMaxLevel => Snapshot.Level >= MaxLevel;

    public BlueprintLevelUpgradeData CurrentLevel => Upgrades.LevelData[Math.Min(Snapshot.Level, MaxLevel) - 1];

    public BlueprintLevelUpgradeData? NextLevel => IsMaxLevel ? null : Upgrades.LevelData[Snapshot.Level];

    /// <summary>The different fragments that the player holds.</summary>
    public int FragmentsOwned
    {
        get
        {
            int owned = 0;
            for (int position = 0; position < Upgrades.Fragments; position++)
                if (Snapshot.CountAt(position) > 0) owned++;
            return owned;
        }
    }

    public bool IsFragmentsEnoughToUpgrade => FragmentsOwned == Upgrades.Fragments;

    public IEnumerable<string> FragmentIDs => Enumerable.Range(0, Upgrades.Fragments).Select(position => BlueprintFragment.IdOf(ID, position));

    /// <summary>Opening it takes only its fragments; a level also takes medals and the managers' coins.</summary>
    public bool CanUpgrade(int medals, int coins) => IsFragmentsEnoughToUpgrade && NextLevel is { } next && Snapshot.State switch
    {
        BlueprintState.FullOpened => medals >= next.MedalCost && coins >= next.ManagerCoinsCost,
        BlueprintState.PartiallyOpened => true,
        _ => false,
    };
}
