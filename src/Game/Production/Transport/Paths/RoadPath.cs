using System.Numerics;

namespace Velmora.Game;

/// <summary>The roads that a fleet may drive on: numbered places and what joins them.</summary>
public sealed class RoadPath
{
    /// <summary>Makes the roads ready; only the first call does something.</summary>
    public void Init() { }

    /// <summary>Finds a way. Calls back when it is known, maybe on another thread.</summary>
    public void CalculatePath(int startIndex, int endIndex, Action onPathCalculated) { }

    /// <summary>Where somebody is who went so far on a way that is known.</summary>
    /// <param name="goingBackWards">Drives it in reverse, looking back.</param>
    public (Vector3 Position, Quaternion Rotation) GetPointAndRotationOnPath(
        int startIndex, int endIndex, float dst, Action? onDestinationReached, bool goingBackWards) => default;

    /// <summary>How a vehicle stands at a place; null when there is no such place.</summary>
    public (Vector3 Position, Quaternion Rotation)? GetPositionAndRotationAtIndex(int index) => null;
}
