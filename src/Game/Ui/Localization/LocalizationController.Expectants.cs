using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Those who want to hear when the language changes. They stay until the scene ends.</summary>
public sealed partial class LocalizationController
{
    private static readonly List<ExpectantData> _dataExpectants = [];
    private static readonly HashSet<TextLocalizationComponent> _labels = [];

    /// <summary>A label with its key, or a call that fills texts.</summary>
    private sealed record ExpectantData(ILocalizationExpectant? Expectant, string? Key, object[] Parameters, Action? Action)
    {
        public void Serve()
        {
            Action?.Invoke();
            Expectant?.SetData(Localize(Key, Parameters) ?? "");
        }
    }

    /// <summary>Runs the call now, and again after every change of language.</summary>
    public static void LocalizeOnDataLoaded(Action callback) => Add(new ExpectantData(null, null, [], callback));

    /// <summary>Gives the caller the text of its key now, and again after every change of language.</summary>
    public static void LocalizeOnDataLoaded(ILocalizationExpectant caller, params object[] parameters) =>
        Add(new ExpectantData(caller, caller.LocalizationKey, parameters, null));

    /// <summary>Forgets the texts of a scene that ends.</summary>
    public static void Reset()
    {
        _dataExpectants.Clear();
        _labels.Clear();
    }

    /// <summary>Forgets the texts of the loader.</summary>
    public static void Dispose() => Reset();

    internal static void Follow(TextLocalizationComponent label) => _labels.Add(label);

    internal static void Forget(TextLocalizationComponent label) => _labels.Remove(label);

    private static void Add(ExpectantData data)
    {
        Start();
        _dataExpectants.Add(data);
        if (_localizationData is not null) data.Serve();
    }

    /// <summary>One that fails keeps no other from its text.</summary>
    private static void UpdateLocalizationTexts()
    {
        foreach (var label in _labels.ToArray()) Isolated.Run(label.FollowLanguage);
        foreach (var data in _dataExpectants.ToArray()) Isolated.Run(data.Serve);
    }
}
