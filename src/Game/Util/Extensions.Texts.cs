using System.Globalization;

namespace Velmora.Game;

public static partial class Extensions
{
    /// <summary>The digits of a text read as one number; 0 when that is none.</summary>
    public static int ExtractInt(this string text) =>
        int.TryParse(string.Concat(text.Where(char.IsDigit)), NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : 0;
}
