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

    /// <summary>Boosters included.</summary>
    float Speed { get; }

    int Level { get; }

    bool IsMaxUpgradeLevel { get; }

    double UpgradePrice { get; }

    bool CanAddLoader { get; }

    /// <param name="index">The number of the new vehicle.</param>
    void AddTransport(int index);

    /// <summary>The caller has paid for it.</summary>
    void UpgradeTransport();

    /// <summary>Lets every vehicle know what the fleet can do now.</summary>
    void UpdateAllTransport();
}
