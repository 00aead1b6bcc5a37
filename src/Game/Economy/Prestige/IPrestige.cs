namespace Velmora.Game;

/// <summary>Knows the tier of the factory, and raises it. The cities of events are always at the first.</summary>
public interface IPrestige
{
    int CurrentTier { get; }

    /// <summary>How many tiers there are.</summary>
    int MaxPrestige { get; }

    /// <summary>The money that a new factory of the current tier begins with.</summary>
    double StartingSoftBalance { get; }

    /// <summary>There is a next tier to buy. The cities of events have none.</summary>
    bool HasNextTier { get; }

    /// <summary>0 when there is no next tier.</summary>
    double NextTierSoftCurrencyCost { get; }

    /// <summary>0 when there is no next tier.</summary>
    int NextTierMedalCurrencyCost { get; }

    /// <summary>This session began with a new tier.</summary>
    bool PrestigeWasPerformed { get; }

    /// <summary>Buys the next tier and begins the factory anew; nothing happens when the player cannot pay.</summary>
    void UpgradePrestige();

    /// <summary>Begins the factory anew at a tier, free of charge.</summary>
    void ChangeToLevel(int level);

    /// <summary>The tier that unlocks a machine.</summary>
    int RequiredPrestigeIndexFor(ManufacturingType type, int index);

    /// <summary>The other machine, and its level, that a machine waits for; null when there is none.</summary>
    (ManufacturingType Type, int Index, int Level)? RequiredBuildingIndexFor(ManufacturingType type, int index);
}
