namespace Velmora.Game;

/// <summary>Texts by which the maker steers games that are already installed.</summary>
public interface IRemoteConfiguration
{
    /// <summary>Asks for the present texts. They count from the next activation on.</summary>
    Task Fetch(TimeSpan cacheExpiry);

    Task Activate();

    /// <summary>Those that count, by key.</summary>
    IReadOnlyDictionary<string, string> Values { get; }
}
