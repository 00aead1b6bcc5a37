namespace Velmora.Game;

/// <summary>A fleet: its size, speed and levels.</summary>
public interface ITransportsController
{
    TransportType Type { get; }

    /// <summary>The city has roads and vehicles for it. Without them nothing of it is shown or sold.</summary>
    bool IsInCity { get; }

    int Count { get; }

    int MaxCount { get; }

    /// <summary>Items, or what they weigh, on one vehicle.</summary>
    int Capacity { get; }

    int MaxCapacity { get; }

    /// <summary>What the next level that brings more lets a vehicle carry; null when no level does.</summary>
    (int Capacity, int Level)? NextCapacity { get; }

    /// <summary>Boosters included.</summary>
    float Speed { get; }

    /// <summary>What the boosters that run multiply the speed by.</summary>
    float Boost { get; }

    int Level { get; }

    bool IsMaxUpgradeLevel { get; }

    double UpgradePrice { get; }

    /// <summary>By what share the next level, or all up to the one that lets a vehicle carry more, make the fleet better for each coin.</summary>
    double WorthOfLevel { get; }

    bool CanAddLoader { get; }

    /// <param name="index">The number of the new vehicle.</param>
    void AddTransport(int index);

    /// <summary>Paid for by whoever asks.</summary>
    void UpgradeTransport();

    /// <summary>Lets every vehicle know what the fleet can do now.</summary>
    void UpdateAllTransport();
}
