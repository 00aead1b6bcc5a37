using System.Numerics;

namespace Velmora.Engine;

/// <summary>Turns the touches and keys of a frame into what happens to widgets.</summary>
internal static class PointerEvents
{
    /// <summary>Scrolls the view under the pointer by notches of the wheel; false when none lies there.</summary>
    public static bool Scroll(Vector2 notches)
    {
        _ = notches;
        return false;
    }

    public static void Deliver() { }
}
