using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A view fresh from its pool, to be placed and shown in one line.</summary>
public readonly struct CustomizablePooledObject<T>(T view) where T : Component
{
    public CustomizablePooledObject<T> SetPositioning(Vector3 position, Quaternion rotation)
    {
        (view.Pose.Position, view.Pose.Rotation) = (position, rotation);
        return this;
    }

    public CustomizablePooledObject<T> SetActive()
    {
        view.SetActiveOptimize(true);
        return this;
    }

    public T Ready() => view;
}
