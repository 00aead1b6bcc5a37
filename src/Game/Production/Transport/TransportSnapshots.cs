using System.Numerics;

namespace Velmora.Game;

/// <summary>What is saved of a fleet.</summary>
public sealed class TransportSnapshots : BaseSnapshots<TransportSnapshot, int>
{
    /// <summary>Seconds until a woken fleet sleeps again; -1 when it sleeps.</summary>
    public float RemainingActiveTime;
    public int Level;
}

/// <summary>One vehicle with what it carries.</summary>
public sealed class TransportSnapshot : MovingEntitySnapshot
{
    public int CurrentLoad;
    public FinishedProduct[]? FinishedProducts;
}

/// <summary>Where a vehicle is and how it stands.</summary>
public class MovingEntitySnapshot : BaseSnapshot<int>
{
    public MovingEntityData? Data;
    private float[]? _rotationArray;

    /// <summary>Degrees about each axis.</summary>
    public Vector3 Rotation
    {
        get => _rotationArray is [var x, var y, var z] ? new Vector3(x, y, z) : default;
        set => _rotationArray = [value.X, value.Y, value.Z];
    }
}
