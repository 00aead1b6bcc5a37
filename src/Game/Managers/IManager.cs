namespace Velmora.Game;

/// <summary>A manager, hired or not.</summary>
public interface IManager
{
    string ID { get; }

    /// <summary>The key of the name.</summary>
    string NameID { get; }

    string IconID { get; }

    string AnalyticsId { get; }

    Rarity CardRarity { get; }

    /// <summary>0 until hired.</summary>
    int Level { get; }

    bool IsUnlocked { get; }

    /// <summary>One step towards joining; the last one lets the manager join.</summary>
    void IncrementUnlockCondition();

    /// <summary>Hears of every change: level, unlocking, activity.</summary>
    void AddOnManagerAnyStateChangeCallback(Action callback);
}
