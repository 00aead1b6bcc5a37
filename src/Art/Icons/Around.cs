using System.Globalization;
using System.Text;

namespace Velmora.Art;

/// <summary>Repeats a path around a point.</summary>
internal static class Around
{
    /// <summary>The path may only have absolute commands whose numbers are pairs, all parted by blanks.</summary>
    /// <param name="turn">Where the first one stands, in degrees to the right.</param>
    public static string Turned(string path, int times, float x, float y, float turn = 0)
    {
        var turned = new StringBuilder();
        for (int i = 0; i < times; i++)
        {
            var (sin, cos) = Math.SinCos(Math.Tau * (i / (double)times + turn / 360));
            string[] words = path.Split(' ');
            for (int at = 0; at < words.Length; at++)
                if (double.TryParse(words[at], NumberStyles.Float, CultureInfo.InvariantCulture, out double across))
                {
                    double dx = across - x, dy = double.Parse(words[++at], CultureInfo.InvariantCulture) - y;
                    turned.Append(CultureInfo.InvariantCulture, $"{x + dx * cos - dy * sin:0.##} {y + dx * sin + dy * cos:0.##} ");
                }
                else turned.Append(words[at]).Append(' ');
        }
        return turned.ToString();
    }
}
