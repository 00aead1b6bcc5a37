namespace Velmora.Game;

/// <summary>Has the texts that it was given.</summary>
public sealed class LocalRemoteConfiguration : IRemoteConfiguration
{
    public IReadOnlyDictionary<string, string> Values { get; init; } = new Dictionary<string, string>();

    public Task Fetch(TimeSpan cacheExpiry) => Platform.Distance();

    public Task Activate() => Platform.Distance();
}
