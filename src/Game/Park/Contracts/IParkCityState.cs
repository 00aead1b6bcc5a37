namespace Velmora.Game;

/// <summary>Opens the park, leads there, and tells where things stand.</summary>
public interface IParkCityState
{
    /// <summary>Its scene is coming or going.</summary>
    bool IsParkLoading { get; }

    /// <summary>The player is in the park.</summary>
    bool IsParkActive { get; }

    /// <summary>The player may go there.</summary>
    bool IsParkUnlocked { get; }

    void UnlockPark();

    /// <summary>Nothing happens while it is locked or loading.</summary>
    void GoToPark();

    /// <summary>Leads back to the factory, for something that the player wants there.</summary>
    void LeavePark();

    /// <summary>Hears true when the player enters, and false at leaving.</summary>
    void AddOnParkActiveStateChangedListener(Action<bool> listener);

    /// <summary>Testers are paid by the park for absences of any length.</summary>
    void WelcomeRewardCheatCdToggle(bool value);
}
