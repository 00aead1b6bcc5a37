using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The settings.</summary>
internal static class SettingsEntries
{
    [Entry("language")]
    private static void ShowLanguages(Stage stage) => stage.Open<ChooseLanguageWindow>().UpdateCurrentLanguage(stage.View.Spoken);
}
