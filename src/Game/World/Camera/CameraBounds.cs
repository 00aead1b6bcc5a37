using System.Numerics;

namespace Velmora.Game;

/// <summary>How far the camera may move over a location, in the space of its rig.</summary>
public sealed record CameraBounds(float MinPositionX, float MaxPositionX, float MinPositionZ, float MaxPositionZ)
{
    public static readonly CameraBounds MainCity = new(-150, 155, -30, 390), Park = new(-10, 142, 50, 192);

    /// <summary>From the farthest field to the terminus.</summary>
    private static readonly CameraBounds EventCity = new(-100, 155, -85, 240);

    public static CameraBounds Of(CityEventType city) => city == CityEventType.None ? MainCity : EventCity;

    /// <summary>The nearest place within, or at most a margin outside; the height stays.</summary>
    public Vector3 Clamp(Vector3 position, float margin = 0) => new(
        Math.Clamp(position.X, MinPositionX - margin, MaxPositionX + margin), position.Y,
        Math.Clamp(position.Z, MinPositionZ - margin, MaxPositionZ + margin));
}
