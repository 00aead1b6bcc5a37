namespace Velmora.Game;

/// <summary>
/// Fetches adverts and puts them on the screen. One that was earned is told as <see cref="AdMoment.Rewarded"/> and then
/// <see cref="AdMoment.Hidden"/>; one that was closed early, and every one between two windows, only as the latter.
/// </summary>
public interface IAdMediation
{
    /// <summary>What the reports call the service.</summary>
    string Name { get; }

    bool IsStarted { get; }

    /// <summary>What happened to an advert.</summary>
    event Action<AdReport>? Reported;

    event Action<AdRevenue>? RevenuePaid;

    /// <param name="userConsent">Adverts may be chosen for this player.</param>
    void Configure(string key, bool userConsent);

    void Start(Action onStarted);

    /// <param name="unit">The maker's name for a kind of adverts.</param>
    void Load(AdInfo.AdType type, string unit);

    bool IsReady(string unit);

    void Show(string unit);

    /// <summary>Opens the service's own screen for testers.</summary>
    void ShowDebugger();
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

/// <summary>What one advert has earned, in US dollars.</summary>
public sealed record AdRevenue(double Revenue, string Network, string Unit, string Placement, string Format);
