namespace Velmora.Game;

/// <summary>Asks players whether adverts may use what is known about them, where the law wants it.</summary>
public interface IConsent
{
    bool CanRequestAds { get; }

    /// <summary>There is something to ask this player.</summary>
    bool IsFormAvailable { get; }

    /// <summary>Forgets what the player has answered.</summary>
    void Reset();

    /// <summary>Finds out what to ask; answers what went wrong, if anything did.</summary>
    Task<string?> Update(bool underAgeOfConsent);

    /// <summary>Asks the player if that is still to be done; answers what went wrong, if anything did.</summary>
    Task<string?> ShowFormIfRequired();
}
