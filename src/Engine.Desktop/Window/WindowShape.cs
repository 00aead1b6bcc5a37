/*
 * Keeps a window's size and maximised state as one line of ASCII words, which Write produces and
 * Read takes apart again.
 */
using System.Globalization;
using System.Text;

namespace Velmora.Engine.Desktop;

/// <summary>How a window stands on the desktop: the size that it has of its own, and whether it fills the screen instead.</summary>
public readonly record struct WindowShape(int Width, int Height, bool IsMaximised)
{
    private const string Maximised = "maximised";

    public static WindowShape? Read(string file)
    {
        try
        {
            string[] words = File.Exists(file) ? Encoding.ASCII.GetString(WholeFile.Read(file)).Split(' ') : [];
            // "1280 720 maximised" gives a maximised shape; in "1280 720" the last word is the
            // height, so the flag is false. A missing file yields no words and so null.
            return words is [var width, var height, ..] && TryCount(width, out int points) && TryCount(height, out int lines)
                ? new WindowShape(points, lines, words[^1] == Maximised)
                : null;
        }
        catch (Exception error) when (WholeFile.IsRefusal(error))
        {
            return null;
        }
    }

    public void Write(string file)
    {
        string text = string.Create(CultureInfo.InvariantCulture, $"{Width} {Height}{(IsMaximised ? " " + Maximised : "")}");
        WholeFile.Write(file, Encoding.ASCII.GetBytes(text));
    }

    /// <summary>
    /// NumberStyles.None lets only digits through, so signs and blanks fail, as do zero and numbers
    /// too large for an int.
    /// </summary>
    private static bool TryCount(string text, out int count) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out count) && count > 0;
}
