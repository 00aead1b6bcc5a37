/*
 * Lays out the debug menu in two columns, tab headers of a fixed width on the left and the items
 * of the chosen tab in the space that remains.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class CheatsWindow
{
    private const float TabsWidth = 340;

    [SceneData] private Area _cheatTabsLayout = null!, _cheatsLayout = null!, _hint = null!;

    public void Build(Area area)
    {
        var columns = area.FullWindow(Phrase.Plain("Debug menu")).Content.Box("columns").Fill();
        columns.Object.Add(new HorizontalGroup { StretchHeight = true });
        _cheatTabsLayout = columns.Box("tabs").Sized(TabsWidth).List(Gap.Small, new Padding(Gap.Medium, 0, Gap.Wide, Gap.Wide));
        var items = columns.Box("items").Fill();
        _cheatsLayout = items.List(Gap.Small, new Padding(Gap.Large, Gap.Medium, Gap.Wide, Gap.Wide));
        // Shares the box with the item list and fills it until ShowCheatsOf hides it for the first
        // tab.
        _hint = items.Note("sign/cheats", Phrase.Plain("Choose a tab")).Across(Gap.Wide, 420, Gap.Wide);
    }
}
