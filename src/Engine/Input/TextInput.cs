using System.Numerics;

namespace Velmora.Engine;

/// <summary>What text fields and a window need from each other for typing.</summary>
public static class TextInput
{
    private static string _copied = "";

    /// <summary>While true, the window takes text, with the keyboard of a touch screen or an input method.</summary>
    public static bool IsActive => InputField.Focused is not null;

    /// <summary>Where the caret stands, in virtual pixels: an input method shows its choices beside it.</summary>
    public static Vector2 Caret => InputField.Focused?.CaretOnScreen ?? Vector2.Zero;

    /// <summary>The system's clipboard; without a window it is one of the program's own.</summary>
    public static Func<string> ReadClipboard { get; set; } = () => _copied;

    public static Action<string> WriteClipboard { get; set; } = text => _copied = text;

    /// <summary>What an input method is still working on; the field shows it, but does not contain it yet.</summary>
    public static string Composition { get; private set; } = "";

    public static void Compose(string text)
    {
        Composition = text;
        InputField.Focused?.Show();
    }

    internal static void Reset()
    {
        Composition = _copied = "";
        ReadClipboard = () => _copied;
        WriteClipboard = text => _copied = text;
    }
}
