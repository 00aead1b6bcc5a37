namespace Velmora.Game;

/// <summary>The addresses of the maker's services, and the keys by which they know the game. All of them come from the settings.</summary>
public sealed record ServiceKeys
{
    public AdSdkKeys Adverts { get; init; } = new();

    /// <summary>Names the game to the attribution service.</summary>
    public string AppToken { get; init; } = "";

    /// <summary>The tokens of that service, by the name of the event.</summary>
    public IReadOnlyDictionary<string, string> EventTokens { get; init; } = new Dictionary<string, string>();

    public ServiceAccess CurrencyRates { get; init; } = new();

    public ServiceAccess Promotion { get; init; } = new();

    /// <summary>The address of the people who help players.</summary>
    public string SupportMailbox { get; init; } = "";

    /// <summary>Where the links to promoted games lead.</summary>
    public Uri? TrackerLinks { get; init; }
}

/// <summary>A service on the web; without an address it is off.</summary>
public sealed record ServiceAccess(Uri? Address = null, string Key = "");
