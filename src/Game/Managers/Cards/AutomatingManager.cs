using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A manager with a switch that takes the work off the player's hands, from some level on.</summary>
public abstract class AutomatingManager<TLevel>(ManagerData<TLevel> data, ManagerSetup setup, int requiredLevel)
    : ManagerBase<TLevel>(data, setup), IAutomatingManager where TLevel : ManagerLevelData
{
    private readonly Listeners<bool> _onAutomationStateChange = new();

    public int AutomationLevelRequirement => requiredLevel;
    public bool CanBeAutomated => Level >= requiredLevel;

    public bool IsAutomated
    {
        get => IsActive && CanBeAutomated;
        set
        {
            bool active = value && CanBeAutomated;
            if (active == IsActive) return;
            IsActive = active;
            AnnounceAutomation();
            AutoSaver.SaveSoon();
        }
    }

    public void AddOnAutomationStateChangeCallback(Action<bool> callback) => _onAutomationStateChange.Add(callback);

    protected void AnnounceAutomation() => _onAutomationStateChange.Raise(IsAutomated);
}
