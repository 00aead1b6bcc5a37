using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One field: its bushes, its boxes and the crane over them.</summary>
public sealed class FieldView : Component
{
    /// <summary>Where the camera looks at the field from.</summary>
    public Vector3 CameraPosition => default;

    /// <summary>Where a truck stands under the crane.</summary>
    public Pose TransportPos => Pose;

    public BushView GetBush(int bushId) => null!;

    public void SetFieldBought(bool value) { }

    public void SetBoxesCount(int count) { }

    public void AddBoxes() { }

    /// <summary>The crane carries a box to a truck.</summary>
    public void RemoveBox(ICargoTransporter vehicle) { }

    public void ResetCrane() { }
}
