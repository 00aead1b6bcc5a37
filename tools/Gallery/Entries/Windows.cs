using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The windows of the game.</summary>
internal static class Windows
{
    [Entry("error")]
    private static void ShowError(Stage stage) => stage.Open<ErrorPanel>().ActivateWithType(ErrorPanel.ErrorType.ErrorOnLoading);
}
