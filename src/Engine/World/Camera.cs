namespace Velmora.Engine;

/// <summary>Looks at the world along its own z axis, with parallel rays.</summary>
public sealed class Camera : Component
{
    /// <summary>Half of the view's height, in world units.</summary>
    [field: SceneData] public float Size { get; set; } = 60;

    [field: SceneData] public float Near { get; set; } = .3f;
    [field: SceneData] public float Far { get; set; } = 1000;

    /// <summary>Cameras draw by rising depth; the first clears the picture.</summary>
    [field: SceneData] public float Depth { get; set; }

    /// <summary>One bit for each layer it shows.</summary>
    [field: SceneData] public uint Layers { get; set; } = uint.MaxValue;
}
