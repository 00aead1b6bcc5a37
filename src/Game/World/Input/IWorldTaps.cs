using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Leads taps on things in the world to their features.</summary>
public interface IWorldTaps
{
    /// <summary>A feature hears of the taps on its things.</summary>
    /// <param name="layer">One of <see cref="TapLayer"/>.</param>
    void Listen(int layer, Action<SceneObject> onTap);

    /// <summary>As if the player had tapped the object, which has a collider.</summary>
    void Tap(SceneObject target);
}
