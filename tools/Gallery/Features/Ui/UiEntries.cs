/*
 * Opens the error panel with the type that the entry's state names; a state that names none gives
 * the enum's zero value.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>What every feature may show.</summary>
internal static class UiEntries
{
    [Entry("error", "NoNetwork", "NoAd", "AdLoadingTooSlow", "ErrorOnLoading")]
    private static void ShowError(Stage stage) =>
        stage.Open<ErrorPanel>().ActivateWithType(Enum.TryParse(stage.View.State, out ErrorPanel.ErrorType type) ? type : default);
}
