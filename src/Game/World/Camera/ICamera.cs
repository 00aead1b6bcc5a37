using System.Numerics;

namespace Velmora.Game;

/// <summary>Moves the camera over the location, or leads a swipe to the window that is open.</summary>
public interface ICamera
{
    /// <summary>Half of the visible height, in world units.</summary>
    float CurrentZoom { get; }

    /// <summary>A finger moved by so many pixels; true when the rest of its way means nothing.</summary>
    bool Swipe(Vector2 delta);

    /// <summary>Called in every frame without a finger: the camera glides to a halt.</summary>
    void StopSwipe();

    /// <summary>Two fingers closed by so many pixels, or parted by as many when it is negative.</summary>
    void Zoom(float amount);

    /// <summary>Any size, also beyond what fingers reach.</summary>
    void SetZoom(float size);

    /// <summary>Leads the camera to a place at once, and ends the player's own swipe.</summary>
    void SetPosition(Vector3 position);

    /// <summary>A caller that leads the camera tells in each frame where its way ends, and in how many seconds: the place is drawn by then.</summary>
    void HeadFor(Vector3 position, float zoom, double seconds);

    /// <summary>
    /// Leads the camera to a place in so many seconds, and tells when it is there. While it is on such a way already, nothing happens.
    /// </summary>
    void SetPositionSmooth(Vector3 position, float time, Action? callback = null);

    /// <summary>Where it is, on its rig.</summary>
    Vector3 GetMovingObjectPosition();
}
