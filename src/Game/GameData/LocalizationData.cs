/*
 * Looks up a text by turning the language into a column name.
 */
namespace Velmora.Game;

/// <summary>One text in all languages, which stand in columns.</summary>
public sealed class LocalizationData(string id, IReadOnlyDictionary<string, string> columns) : IGDDDataTypeString
{
    public string ID => id;

    /// <summary>
    /// German reads "de_DE"; English, like a language without a case here, falls through to
    /// "en_US", so that column is needed.
    /// </summary>
    public string this[CurrentLanguage language] => columns[language switch
    {
        CurrentLanguage.Russian => "ru_RU",
        CurrentLanguage.German => "de_DE",
        CurrentLanguage.French => "fr_FR",
        CurrentLanguage.Korean => "ko_KR",
        CurrentLanguage.Japanese => "ja_JP",
        CurrentLanguage.Spanish => "es_ES",
        CurrentLanguage.Portuguese => "pt_PT",
        _ => "en_US",
    }];
}
