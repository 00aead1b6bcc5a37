/*
 * Holds the current language and keeps it between runs as a lower-case name in the preferences.
 * The first read goes through Start, which loads the texts and has the language determined if none
 * is set. The saved name, or else the device's language, then ends in SetCurrentLanguage.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Which language it is: the one the player chose, and until then that of the device.</summary>
public sealed partial class LocalizationController
{
    private const string SavedLanguage = "savedLanguage";

    private static CurrentLanguage _currentLanguage;

    public static CurrentLanguage CurrentLanguage
    {
        get
        {
            Start();
            return _currentLanguage;
        }
        // Only stores the value; SetCurrentLanguage also saves it and refreshes the texts.
        set => _currentLanguage = value;
    }

    public static void DetermineCurrentLanguage()
    {
        string saved = Preferences.GetText(SavedLanguage);
        // TryParse accepts bare numbers too, so a saved "99" parses and only IsDefined sends it on
        // to the device's language.
        if (Enum.TryParse(saved, ignoreCase: true, out CurrentLanguage language) && Enum.IsDefined(language))
        {
            Log.EmptyTraceLog($"Loaded language ID: {saved}", JournalLevel.Error);
            SetCurrentLanguage(language);
        }
        else
        {
            Log.EmptyTraceLog("Language ID isn't chosen yet", JournalLevel.Error);
            SetCurrentLanguage(Platform.Device.Language);
        }
    }

    public static void SetCurrentLanguage(SystemLanguage language) => SetCurrentLanguage(language switch
    {
        SystemLanguage.Belarusian or SystemLanguage.Ukrainian => CurrentLanguage.Russian,
        SystemLanguage.Unknown => CurrentLanguage.English,
        _ => (CurrentLanguage)language,
    });

    /// <summary>Remembers the choice, and translates everything that is shown.</summary>
    public static void SetCurrentLanguage(CurrentLanguage language)
    {
        CurrentLanguage = language;
        string name = $"{language}".ToLowerInvariant();
        Preferences.Set(SavedLanguage, name);
        Preferences.Flush();
        Log.EmptyTraceLog($"Saved language ID: {name}");
        // Comes last, as texts are looked up in the language stored above.
        UpdateLocalizationTexts();
    }
}
