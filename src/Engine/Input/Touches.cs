using System.Numerics;
using System.Runtime.InteropServices;

namespace Velmora.Engine;

public enum TouchPhase
{
    Began,
    Moved,
    Still,

    /// <summary>Lifted; listed for this one frame more.</summary>
    Ended,
}

/// <summary>A finger on the screen in virtual pixels, with its movement since the last frame; the mouse is touch 0.</summary>
public readonly record struct Touch(int Id, Vector2 Position, Vector2 Delta, TouchPhase Phase);

/// <summary>All fingers of this frame, in the order in which they came.</summary>
public static class Touches
{
    /// <summary>How much one notch of the wheel changes the distance of two fingers.</summary>
    private const float PixelsPerNotch = 60;

    /// <summary>The share of a turn's rest that a frame shows, and the notches that are not worth another frame.</summary>
    private const float Ease = .4f, LastBit = .1f;

    private static readonly List<Touch> Listed = [];
    private static float _notchesLeft;
    private static bool _pinched;

    public static ReadOnlySpan<Touch> All => CollectionsMarshal.AsSpan(Listed);

    public static int Count => Listed.Count;

    /// <summary>At least one is on the screen; what is listed may just have been lifted.</summary>
    public static bool IsAnyDown => Listed.Exists(static touch => touch.Phase != TouchPhase.Ended);

    /// <summary>Where the mouse or the last moved finger is, pressed or not.</summary>
    public static Vector2 Pointer { get; private set; }

    internal static void BeginFrame()
    {
        if (_pinched) Listed.Clear();
        _pinched = false;
        Listed.RemoveAll(touch => touch.Phase == TouchPhase.Ended);
        foreach (ref var touch in CollectionsMarshal.AsSpan(Listed)) touch = touch with { Delta = Vector2.Zero, Phase = TouchPhase.Still };
    }

    // Each of these answers false when it must wait for the next frame.

    internal static bool Press(int id, Vector2 at)
    {
        int index = IndexOf(id);
        if (index >= 0) return Listed[index].Phase != TouchPhase.Ended && Move(id, at);
        Pointer = at;
        Listed.Add(new Touch(id, at, Vector2.Zero, TouchPhase.Began));
        return true;
    }

    internal static bool Move(int id, Vector2 at) => Change(id, at, TouchPhase.Moved);

    internal static bool Release(int id, Vector2 at) => Change(id, at, TouchPhase.Ended);

    /// <summary>Shows turns of the wheel as two fingers that part or close over a few frames, unless real ones are there.</summary>
    internal static void Pinch(float turned)
    {
        _notchesLeft = Listed.Count > 0 ? 0 : _notchesLeft + turned;
        if (_notchesLeft == 0) return;
        float notches = MathF.Abs(_notchesLeft) > LastBit ? _notchesLeft * Ease : _notchesLeft;
        _notchesLeft -= notches;
        _pinched = true;
        var moved = new Vector2(notches * PixelsPerNotch / 2, 0);
        var apart = new Vector2(PixelsPerNotch + Math.Max(0, moved.X), 0);
        Listed.Add(new Touch(0, Pointer - apart, -moved, TouchPhase.Moved));
        Listed.Add(new Touch(1, Pointer + apart, moved, TouchPhase.Moved));
    }

    internal static void Reset()
    {
        Listed.Clear();
        _pinched = false;
        _notchesLeft = 0;
        Pointer = Vector2.Zero;
    }

    private static bool Change(int id, Vector2 at, TouchPhase phase)
    {
        int index = IndexOf(id);
        if (index >= 0 && Listed[index] is var touch && touch.Phase != TouchPhase.Ended)
        {
            if (touch.Phase == TouchPhase.Began) return false;
            Listed[index] = touch with { Position = at, Delta = touch.Delta + at - touch.Position, Phase = phase };
        }
        Pointer = at;
        return true;
    }

    private static int IndexOf(int id)
    {
        for (int i = 0; i < Listed.Count; i++)
            if (Listed[i].Id == id) return i;
        return -1;
    }
}
