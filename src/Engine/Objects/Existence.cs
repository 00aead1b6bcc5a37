using System.Diagnostics.CodeAnalysis;

namespace Velmora.Engine;

/// <summary>The one way to ask whether a reference, also one held as an interface, still points at something.</summary>
public static class Existence
{
    /// <summary>False for null and for destroyed objects, components and scenes; their data stay readable until the frame ends.</summary>
    public static bool Exists([NotNullWhen(true)] this object? thing) => thing switch
    {
        null => false,
        Component component => !component.Destroyed,
        Pose pose => !pose.Object.Destroyed,
        SceneObject sceneObject => !sceneObject.Destroyed,
        Scene scene => !scene.Unloaded,
        Package package => !package.Unloaded,
        _ => true,
    };
}
