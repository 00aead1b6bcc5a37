using System.Numerics;

namespace Velmora.Engine;

/// <summary>What a canvas knows about its own rectangle: the screen or a camera decides it, not anchors.</summary>
internal interface ICanvasFrame
{
    Vector2 Size { get; }
    Vector3 Position { get; }
    Quaternion Rotation { get; }
    Vector3 Scale { get; }
}
