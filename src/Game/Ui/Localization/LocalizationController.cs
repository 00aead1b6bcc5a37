using System.Diagnostics.CodeAnalysis;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Turns keys into the texts of the player's language. A key without a text stands for itself, so that what is missing can be seen.
/// </summary>
public sealed partial class LocalizationController
{
    private static LocalizationDataContainer? _localizationData;
    private static bool _isStarted;

    static LocalizationController() => Host.AddReset(nameof(LocalizationController), static () =>
    {
        Reset();
        (_localizationData, _isStarted, _currentLanguage) = (null, false, default);
    });

    /// <param name="parameters">Take the places of {0}, {1} and so on.</param>
    [return: NotNullIfNotNull(nameof(id))]
    public static string? Localize(string? id, params object[] parameters) => LocalizeSingleLanguage(id, CurrentLanguage, parameters);

    /// <summary>Looks into the given texts instead of those of the game.</summary>
    [return: NotNullIfNotNull(nameof(id))]
    public static string? Localize(string? id, LocalizationDataContainer? data, params object[] parameters) => Find(id, data, CurrentLanguage, parameters);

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
            _localizationData = GameDataBase.Load<LocalizationGameData>(GameDataBase.LocalizationDataID).PrepareContainer<LocalizationDataContainer>();
            if (_currentLanguage == default) DetermineCurrentLanguage();
        }
        catch (Exception failure)
        {
            Log.EmptyTraceLog($"LOCALIZATION CONTROLLER STATIC CTOR ERROR: {failure.Message}");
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
        if (data.Texts.TryGetValue(key)?[language] is not { } text) return key;
        try
        {
            return parameters.Length > 0 ? string.Format(text, parameters) : text;
        }
        catch (FormatException)
        {
            return key;
        }
    }
}
