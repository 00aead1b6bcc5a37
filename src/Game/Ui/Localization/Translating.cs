using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Gives labels texts that follow the language.</summary>
public static class Translating
{
    /// <summary>Shows the text of a key with its values, now and in every language that is chosen later.</summary>
    public static TextLabel Say(this TextLabel label, string key, params object[] values) => label.Say(Phrase.Of(key, values));

    /// <inheritdoc cref="Say(TextLabel, string, object[])"/>
    public static TextLabel Say(this TextLabel label, Phrase phrase)
    {
        (label.Get<TextLocalizationComponent>() ?? label.Object.Add(new TextLocalizationComponent())).Say(phrase);
        return label;
    }

    /// <summary>For the loading screen, which translates its labels itself.</summary>
    internal static TextLabel AtLoader(this TextLabel label, string key)
    {
        label.Object.Add(new TextLocalizationComponentAtLoader { LocalizationKey = key });
        return label;
    }
}
