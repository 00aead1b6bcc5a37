using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Leads taps on things in the world to their features.</summary>
public interface IWorldTaps
{
    /// <summary>As if the player had tapped the object, which has a collider.</summary>
    void Tap(SceneObject target);
}
