namespace Velmora.Game;

/// <summary>Tells the maker which adverts bring players, and how far they come.</summary>
public interface IAttribution
{
    /// <param name="onChanged">Called whenever it turns out anew where the player came from.</param>
    void Start(AttributionOptions options, Action? onChanged);

    /// <summary>Says what others may learn of this player.</summary>
    void ShareData(DataSharing sharing);

    /// <summary>Where the player came from; null when that is not known.</summary>
    Task<Attribution?> GetAttribution();

    /// <summary>The id by which advertisers know the device; empty when it has none.</summary>
    Task<string> GetAdvertisingId();

    /// <summary>Every later event carries this value.</summary>
    void AddSessionParameter(string name, string value);

    void RemoveSessionParameter(string name);

    /// <summary>Events go without what was added to all of them.</summary>
    void RemoveSessionParameters();

    void Track(AttributionEvent sent);

    /// <param name="source">The service that brought the advert.</param>
    void TrackAdRevenue(string source, AdRevenue paid, string currency);
}

/// <param name="Sandbox">Events are only tried out.</param>
/// <param name="ReadsAdvertisingId">Adverts and players may be matched.</param>
public sealed record AttributionOptions(string AppToken, bool Sandbox, bool ReadsAdvertisingId)
{
    public bool SendsInBackground => false;
    public bool OpensDeferredLinks => true;
    public bool TracksPreinstall => false;
    public bool ForChildren => false;
}

/// <summary>Whether data are shared at all, which is left as it was without a value, and what each partner is told about it.</summary>
public sealed record DataSharing(bool? Enabled, params IReadOnlyList<(string Partner, string Key, string Value)> Options);

/// <summary>Where a player came from. Those sent by the social network also have its own account of it, in JSON.</summary>
public sealed record Attribution(string Network, string Campaign, string SocialReferrer = "", string Adgroup = "");
