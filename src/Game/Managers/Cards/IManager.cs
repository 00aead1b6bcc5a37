namespace Velmora.Game;

/// <summary>A manager's card: locked, free to be hired, or hired and growing by levels.</summary>
public interface IManager
{
    string ID { get; }

    /// <summary>The key of the name.</summary>
    string NameID { get; }

    /// <summary>The sprite of the face.</summary>
    string IconID { get; }

    string AnalyticsId { get; }
    ManagerCardRarity CardRarity { get; }

    /// <summary>Crystals for one missing card, in the factory.</summary>
    int HardCurrencyCardCost { get; }

    /// <summary>0 until hired.</summary>
    int Level { get; }

    int MaxLevel { get; }
    bool IsMaxLevel { get; }
    bool IsUnlocked { get; }

    /// <summary>Unlocked, and with cards enough; the coins are not the card's business.</summary>
    bool CanUpgrade { get; }

    int UnlockConditionCounter { get; }
    int UnlockConditionCountLeft { get; }
    int CardsCollected { get; }

    /// <summary>For the next level; 0 at the last one.</summary>
    int UpgradeCardCost { get; }

    /// <inheritdoc cref="UpgradeCardCost"/>
    int UpgradeCoinCost { get; }

    void Unlock();

    /// <summary>One step towards joining; the last one unlocks the card.</summary>
    void IncrementUnlockCondition();

    /// <param name="force">Also without cards enough, which are then owed.</param>
    void Upgrade(bool force);

    void CollectCards(int count);

    /// <summary>Back to level 0 without cards; what is unlocked stays so.</summary>
    void Reset(bool silent);

    void ClearCards();
    ManagerSnapshot GetSnapshot();

    /// <summary>Called when the card is unlocked or comes closer to it, changes level, or has paid a reward.</summary>
    void AddOnManagerAnyStateChangeCallback(Action callback);
}

/// <summary>A manager with one main effect.</summary>
public interface ISingleModifierManager : IManager
{
    /// <summary>Changes nothing until hired.</summary>
    double Modifier { get; }

    /// <summary>0 at the last level.</summary>
    double NextLevelModifier { get; }
}

/// <summary>A manager who can do without the player's help from some level on.</summary>
public interface IAutomatingManager : IManager
{
    /// <summary>Stays off until the manager can.</summary>
    bool IsAutomated { get; set; }

    bool CanBeAutomated { get; }
    int AutomationLevelRequirement { get; }

    /// <summary>What is missing until then.</summary>
    Phrase AutomationRequirement => AutomationLevelRequirement == 1
        ? Phrase.Of("hire.demand.managers", Phrase.Of(NameID))
        : Phrase.Of("optimize.demand", Phrase.Of(NameID), AutomationLevelRequirement);

    /// <summary>Hears the new state.</summary>
    void AddOnAutomationStateChangeCallback(Action<bool> callback);
}
