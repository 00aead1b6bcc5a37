using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Has the texts that it was given.</summary>
public sealed class LocalRemoteConfiguration : IRemoteConfiguration
{
    public IReadOnlyDictionary<string, string> Values { get; init; } = new Dictionary<string, string>();

    public Task Fetch(TimeSpan cacheExpiry) => Host.NextFrame();

    public Task Activate() => Host.NextFrame();
}
