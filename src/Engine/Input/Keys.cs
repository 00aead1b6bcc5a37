using System.Runtime.InteropServices;

namespace Velmora.Engine;

/// <summary>The keys that mean something to the game or to a text field.</summary>
public enum Key
{
    None,

    /// <summary>The back key.</summary>
    Escape,
    Enter,
    Backspace,
    Delete,
    Left,
    Right,
    Home,
    End,
    Control,
    Shift,
    A,
    C,
    P,
    R,
    T,
    V,
    X,
    F5,
    F8,

    /// <summary>Stands for "no key": windows never report it.</summary>
    F13,
}

/// <summary>What a text field gets to hear: typed text, or a key that was pressed or repeats.</summary>
public readonly record struct Stroke(Key Key, string Text);

/// <summary>The keyboard in this frame.</summary>
public static class Keys
{
    private static readonly List<Stroke> Typed = [];
    private static ulong _down, _held;

    /// <summary>True while a text field has the focus: then every key belongs to it.</summary>
    internal static bool Typing { get; set; }

    /// <summary>Text and keys in the order typed.</summary>
    internal static ReadOnlySpan<Stroke> Strokes => CollectionsMarshal.AsSpan(Typed);

    /// <summary>Whether a key went down in this frame and no text field took it.</summary>
    public static bool WentDown(Key key) => (_down & Bit(key)) != 0;

    public static bool IsHeld(Key key) => (_held & Bit(key)) != 0;

    internal static void BeginFrame()
    {
        Typed.Clear();
        _down = 0;
    }

    /// <summary>False when it must wait for the next frame, because a frame can tell only one press of a key.</summary>
    internal static bool Press(Key key)
    {
        if (WentDown(key) && !IsHeld(key)) return false;
        if (!IsHeld(key) && !Typing) _down |= Bit(key);
        _held |= Bit(key);
        Typed.Add(new Stroke(key, ""));
        return true;
    }

    internal static void Release(Key key) => _held &= ~Bit(key);

    internal static void Type(string text) => Typed.Add(new Stroke(Key.None, text));

    internal static void Reset()
    {
        BeginFrame();
        _held = 0;
        Typing = false;
    }

    private static ulong Bit(Key key) => 1UL << (int)key;
}
