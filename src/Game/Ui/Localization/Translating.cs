using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Gives labels their texts by key, while they are built.</summary>
public static class Translating
{
    public static TextLabel Translated(this TextLabel label, string key) => label.By(new TextLocalizationComponent { LocalizationKey = key });

    /// <summary>For the loading screen, which translates its labels itself.</summary>
    internal static TextLabel AtLoader(this TextLabel label, string key) => label.By(new TextLocalizationComponentAtLoader { LocalizationKey = key });

    private static TextLabel By(this TextLabel label, TextLocalizationComponent text)
    {
        label.Object.Add(text);
        return label;
    }
}
