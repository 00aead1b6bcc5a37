namespace Velmora.Game;

/// <summary>Runs the warehouse: makes it larger, and sells on his own.</summary>
public interface IStorageManager : IAutomatingManager
{
    /// <summary>What his sales are multiplied by; 1 until hired.</summary>
    double Modifier { get; }

    /// <summary>The most panels that he sells at once; of others four times as many.</summary>
    int StorageModifier2 { get; }

    /// <summary>Seconds between two of his sales.</summary>
    int StorageModifier3 { get; }

    /// <summary>What a stack of the warehouse can carry.</summary>
    int GetStorageCapacity(int id);
}
