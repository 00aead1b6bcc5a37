using System.Globalization;

namespace Velmora.Game;

/// <summary>A version of the game: its major and its minor number.</summary>
public readonly struct AppVersion(params short[] version)
{
    private const int Numbers = 2;

    public short[] Version { get; } = version;

    /// <summary>Reads the first two numbers and leaves out all letters.</summary>
    /// <exception cref="FormatException">There are no two numbers.</exception>
    public static AppVersion Parse(string text)
    {
        string[] parts = string.Concat(text.Where(static sign => char.IsAsciiDigit(sign) || sign == '.')).Split('.');
        if (parts.Length < Numbers) throw new FormatException($"\"{text}\" is no version");
        return new([.. parts.Take(Numbers).Select(static part => short.Parse(part, CultureInfo.InvariantCulture))]);
    }

    /// <summary>Whether the running game may use data that need this version.</summary>
    public bool CorrectForGameData(AppVersion currentAppVersion)
    {
        for (int i = 0; i < Math.Min(Version.Length, currentAppVersion.Version.Length); i++)
            if (Version[i] != currentAppVersion.Version[i]) return currentAppVersion.Version[i] > Version[i];
        return true;
    }

    public override string ToString() => string.Join('.', Version ?? []);
}
