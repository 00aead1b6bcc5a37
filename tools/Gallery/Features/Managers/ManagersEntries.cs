using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The managers.</summary>
internal static class ManagersEntries
{
    [Entry("managers", "full", "empty")]
    private static void ShowManagers(Stage stage)
    {
        var window = stage.Open<ManagersWindow>();
        if (stage.View.State != "empty") ManagersSample.Fill(window);
    }
}
