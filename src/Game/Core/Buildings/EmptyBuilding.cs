using System.Numerics;

namespace Velmora.Game;

/// <summary>Has a place and a window, but no levels and no prices of its own.</summary>
public sealed class EmptyBuilding(string name, bool isBuilt, Vector3 point, Action<int>? onOpen) : IBuilding
{
    /// <summary>Stands for every building that is not there.</summary>
    public static readonly EmptyBuilding Instance = new("", false, Vector3.Zero, null);

    /// <summary>One of several alike; their names count from 1.</summary>
    public EmptyBuilding(int id, string name, bool isBuilt, Vector3 point, Action<int>? onOpen) : this($"{name}{id + 1}", isBuilt, point, onOpen) =>
        AnalyticsItemNumber = id;

    public string StringID => name;
    public int AnalyticsItemNumber { get; private set; }
    public bool IsBuilt => isBuilt;
    public int Level => 0;
    public int OptimizationLevel => 0;
    public Vector3 ViewCameraPosition => point;

    public double UpgradePriceAtLevel(int level) => 0;

    public double UpgradeOptimizationPriceAtLevel(int level) => 0;

    public void ActivateWindowView() => onOpen?.Invoke(AnalyticsItemNumber);

    public EmptyBuilding OverrideAnalyticsNumber(int number)
    {
        AnalyticsItemNumber = number;
        return this;
    }
}
