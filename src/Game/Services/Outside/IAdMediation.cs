namespace Velmora.Game;

/// <summary>
/// Fetches adverts and puts them on the screen. One that was earned is told as <see cref="AdMoment.Rewarded"/> and then
/// <see cref="AdMoment.Hidden"/>; one that was closed early, and every one between two windows, only as the latter.
/// </summary>
public interface IAdMediation
{
    bool IsStarted { get; }

    /// <summary>What happened to an advert.</summary>
    event Action<AdReport>? Reported;

    /// <param name="userConsent">Adverts may be chosen for this player.</param>
    void Start(bool userConsent, Action onStarted);

    /// <param name="unit">The maker's name for a kind of adverts.</param>
    void Load(AdInfo.AdType type, string unit);

    bool IsReady(string unit);

    void Show(string unit);
}

public enum AdMoment
{
    Loaded,
    LoadFailed,
    DisplayFailed,

    /// <summary>Watched to the end by a player who is rewarded for it.</summary>
    Rewarded,
    Hidden,
}

/// <param name="Error">What went wrong, if anything did.</param>
public readonly record struct AdReport(AdMoment Moment, AdInfo.AdType Type, string Unit, string Error = "");
