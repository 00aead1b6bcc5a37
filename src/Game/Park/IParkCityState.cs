namespace Velmora.Game;

/// <summary>Tells whether the park is open, and how it is doing.</summary>
public interface IParkCityState
{
    /// <summary>The player is in the park.</summary>
    bool IsParkActive { get; }

    /// <summary>The player may go there.</summary>
    bool IsParkUnlocked { get; }

    void AddOnParkActiveStateChangedListener(Action<bool> listener);

    /// <summary>Testers are paid by the park for absences of any length.</summary>
    void WelcomeRewardCheatCdToggle(bool value);

    void GoToPark();
}
