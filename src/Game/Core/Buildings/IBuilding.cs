using System.Numerics;

namespace Velmora.Game;

/// <summary>Something of the factory that has a place and a window.</summary>
public interface IBuilding
{
    /// <summary>Its name in the registry.</summary>
    string StringID { get; }

    /// <summary>Rises with the price; tells how far the player has come.</summary>
    int AnalyticsItemNumber { get; }

    /// <summary>The player owns it.</summary>
    bool IsBuilt { get; }

    int Level { get; }
    int OptimizationLevel { get; }

    /// <summary>Where the camera stands to show it.</summary>
    Vector3 ViewCameraPosition { get; }

    double UpgradePriceAtLevel(int level);

    double UpgradeOptimizationPriceAtLevel(int level);

    /// <summary>Opens its window.</summary>
    void ActivateWindowView();
}
