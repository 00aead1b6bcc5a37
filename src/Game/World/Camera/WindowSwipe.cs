using System.Numerics;

namespace Velmora.Game;

/// <summary>Tells a window that a finger has swiped over it, in one of eight directions.</summary>
/// <param name="minSwipeDistance">Shorter ways mean nothing.</param>
public sealed class WindowSwipe(float minSwipeDistance)
{
    /// <summary>To the right, and on against the clock.</summary>
    private static readonly (int Horizontal, int Vertical)[] Directions = [(1, 0), (1, 1), (0, 1), (-1, 1), (-1, 0), (-1, -1), (0, -1), (1, -1)];

    private Vector2 _swipeAccumulator;

    /// <summary>True when the swipe is complete.</summary>
    public bool Move(Vector2 delta, PanelBase window)
    {
        _swipeAccumulator += delta;
        if (_swipeAccumulator.Length() <= minSwipeDistance) return false;
        float eighths = MathF.Atan2(_swipeAccumulator.Y, _swipeAccumulator.X) / MathF.Tau * Directions.Length;
        var (horizontal, vertical) = Directions[(int)MathF.Floor(eighths + .5f + Directions.Length) % Directions.Length];
        Clear();
        window.OnSwipe(horizontal, vertical);
        return true;
    }

    public void Clear() => _swipeAccumulator = Vector2.Zero;
}
