namespace Velmora.Game;

/// <summary>What the advert service calls the game, and the units from which the game asks for adverts.</summary>
public sealed record AdSdkKeys
{
    public enum Platform
    {
        Android,
        iOS,
    }

    public string MainKey { get; init; } = "";

    /// <summary>Left out, they are the two units of the local service.</summary>
    public IReadOnlyList<SdkKeyInfo> Keys { get; init; } = [new("rewarded", "town-rewarded"), new("interstitial", "town-interstitial")];

    public string? GetKey(string name, Platform platform) => Keys.FirstOrDefault(key => key.Name == name && key.Platform == platform)?.Value;

    public sealed record SdkKeyInfo(string Name, string Value, Platform Platform = Platform.Android);
}
