using System.Globalization;

namespace Velmora.Art;

/// <summary>Reads melody text: "f5 a5.3 -.2" is an eighth, three eighths and a rest of two; bars are parted by "|".</summary>
public static class Melody
{
    public static IEnumerable<(int Bar, int Step, int Length, int Pitch)> Read(string text, int steps)
    {
        string[] bars = text.Split('|');
        for (int bar = 0; bar < bars.Length; bar++)
        {
            int step = 0;
            foreach (string sign in bars[bar].Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                string[] parts = sign.Split('.');
                int length = parts.Length > 1 ? int.Parse(parts[1], CultureInfo.InvariantCulture) : 1;
                if (parts[0] != "-") yield return (bar, step, length, Pitch.Parse(parts[0]));
                step += length;
            }
            if (step != steps && step != 0)
                throw new FormatException($"Bar {bar + 1} of \"{text}\" has {step} eighths in place of {steps}.");
        }
    }
}
