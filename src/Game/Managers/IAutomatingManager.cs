namespace Velmora.Game;

/// <summary>A manager who can do without the player's help from some level on.</summary>
public interface IAutomatingManager : IManager
{
    /// <summary>Stays off until the manager can.</summary>
    bool IsAutomated { get; set; }

    bool CanBeAutomated { get; }

    int AutomationLevelRequirement { get; }

    /// <summary>Hears the new state.</summary>
    void AddOnAutomationStateChangeCallback(Action<bool> callback);
}
