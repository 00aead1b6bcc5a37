using System.Globalization;

namespace Velmora.Game;

/// <summary>How new data are, and which versions of the game may use them.</summary>
public sealed class SupportedAppVersionData
{
    private static readonly string[] _tags = ["GameDataVersion", "AndroidVersion", "iOSVersion"];

    /// <summary>Larger for newer data.</summary>
    public int GameDataVersion;
    public AppVersion AndroidVersion, IOSVersion;

    /// <summary>Null for a text that <see cref="ToString"/> did not write.</summary>
    public static SupportedAppVersionData? Parse(string input)
    {
        string[] parts = input.Split('|', ':');
        try
        {
            return new()
            {
                GameDataVersion = int.Parse(After(_tags[0]), CultureInfo.InvariantCulture),
                AndroidVersion = AppVersion.Parse(After(_tags[1])),
                IOSVersion = AppVersion.Parse(After(_tags[2])),
            };
        }
        catch (Exception error) when (error is FormatException or OverflowException or IndexOutOfRangeException)
        {
            return null;
        }

        string After(string tag) => parts[Array.IndexOf(parts, tag) + 1];
    }

    public override string ToString() => string.Join('|', _tags.Zip([$"{GameDataVersion}", $"{AndroidVersion}", $"{IOSVersion}"],
        static (tag, value) => $"{tag}:{value}"));
}
