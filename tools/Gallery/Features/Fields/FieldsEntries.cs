/*
 * Opens the fields window, fills it for the chosen state, then has OfficeEntries fill the trees
 * tab inside it.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The fields and their workers.</summary>
internal static class FieldsEntries
{
    [Entry("fields", "workers", "nobody", "fields", "tree choice", "trees")]
    private static void ShowFields(Stage stage)
    {
        var window = stage.Open<BerryGenerationPanelView>();
        FieldsPanelSample.Fill(window, stage.View.State);
        OfficeEntries.Fill(window.TreesTab);
    }
}
