using System.Diagnostics.CodeAnalysis;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Turns keys into the texts of the player's language. A key without a text stands for itself, so that what is missing can be seen.
/// </summary>
public sealed class LocalizationController
{
    private const string SavedLanguage = "savedLanguage";

    private static LocalizationDataContainer? _localizationData;
    private static bool _isStarted;

    private static CurrentLanguage _currentLanguage;

    private static readonly HashSet<TextLocalizationComponent> _labels = [];

    static LocalizationController() => Host.AddReset(nameof(LocalizationController), static () =>
    {
        Reset();
        _localizationData = null;
        _isStarted = false;
        _currentLanguage = default;
    });

    /// <param name="parameters">Take the places of {0}, {1} and so on.</param>
    [return: NotNullIfNotNull(nameof(id))]
    public static string? Localize(string? id, params object[] parameters) => LocalizeSingleLanguage(id, CurrentLanguage, parameters);

    /// <summary>Looks into the given texts instead of those of the game.</summary>
    [return: NotNullIfNotNull(nameof(id))]
    public static string? Localize(string? id, LocalizationDataContainer? data, params object[] parameters) =>
        Find(id, data, CurrentLanguage, parameters);

    [return: NotNullIfNotNull(nameof(id))]
    public static string? LocalizeSingleLanguage(string? id, CurrentLanguage language, params object[] parameters)
    {
        Start();
        return Find(id, _localizationData, language, parameters);
    }

    /// <summary>There is a text for this key.</summary>
    public static bool Knows(string id)
    {
        Start();
        return _localizationData?.Texts.ContainsKey(id) == true;
    }

    /// <summary>Loads the texts once, at the first use. Without them the game goes on with their keys.</summary>
    private static void Start()
    {
        if (_isStarted) return;
        _isStarted = true;
        try
        {
            _localizationData = GameDataBase.Load<LocalizationGameData>(GameDataBase.LocalizationDataID)
                .PrepareContainer<LocalizationDataContainer>();
            if (_currentLanguage == default) DetermineCurrentLanguage();
        }
        catch (Exception failure)
        {
            Log.EmptyTraceLog($"LOCALIZATION CONTROLLER STATIC CTOR ERROR: {failure.Message}");
            Journal.Unhandled(failure);
        }
    }

    private static string? Find(string? id, LocalizationDataContainer? data, CurrentLanguage language, object[] parameters)
    {
        if (id is null) return null;
        if (data is null)
        {
            Log.EmptyTraceLog("Data not provided for localization", JournalLevel.Error);
            return id;
        }
        string key = id.Trim();
        // An event city may have a word of its own for a thing: "furnace1.builds@asia".
        if ((data.Texts.TryGetValue(Variant.Of(key)) ?? data.Texts.TryGetValue(key))?[language] is not { } text) return key;
        try
        {
            return parameters.Length > 0 ? string.Format(text, parameters) : text;
        }
        catch (FormatException)
        {
            return key;
        }
    }

    // ---------- which language it is ----------

    public static CurrentLanguage CurrentLanguage
    {
        get
        {
            Start();
            return _currentLanguage;
        }
        set => _currentLanguage = value;
    }

    public static void DetermineCurrentLanguage()
    {
        string saved = Preferences.GetText(SavedLanguage);
        if (Enum.TryParse(saved, ignoreCase: true, out CurrentLanguage language) && Enum.IsDefined(language))
        {
            Journal.Milestone($"Loaded language ID: {saved}");
            SetCurrentLanguage(language);
        }
        else
        {
            Journal.Milestone("Language ID isn't chosen yet");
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
        UpdateLocalizationTexts();
    }

    // ---------- the labels of the scene, which follow a change of language ----------

    /// <summary>Forgets the texts of a scene that ends.</summary>
    public static void Reset() => _labels.Clear();

    /// <summary>Forgets the texts of the loader.</summary>
    public static void Dispose() => Reset();

    internal static void Follow(TextLocalizationComponent label) => _labels.Add(label);

    internal static void Forget(TextLocalizationComponent label) => _labels.Remove(label);

    /// <summary>One that fails keeps no other from its text.</summary>
    private static void UpdateLocalizationTexts()
    {
        foreach (var label in _labels.ToArray()) Isolated.Run(label.FollowLanguage);
    }
}
