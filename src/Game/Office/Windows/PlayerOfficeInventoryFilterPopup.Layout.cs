/*
 * Lays out the filter popup: three titled grids in a list, with a row holding the clear and apply
 * buttons beneath. Build leaves the grids empty and only stores them in fields; AddElement makes
 * one entry for a grid, to be called once the values to filter by are known.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class PlayerOfficeInventoryFilterPopup : ILayout
{
    /// <summary>
    /// RowWidth is shared out among the columns of a section, so the three grids are equally wide
    /// although their cells are not.
    /// </summary>
    private const float RowWidth = 916, ElementHeight = 204, CellSize = 152, FootHeight = 164, ButtonWidth = 440;

    public void Build(Area area)
    {
        var content = area.FullWindow("head.filter.office").Content;
        var list = content.List(Gap.Small);
        _rarities = AddSection(list, "rarity.filter.office", Tint.Blue, columns: 5);
        _slots = AddSection(list, "slot.filter.office", Tint.Pink, columns: 3);
        _sets = AddSection(list, "set.filter.office", Tint.Yellow, columns: 4);

        // Added to the content rather than to the list, so the buttons are not among its sections.
        var buttons = content.Centred().Sized(height: FootHeight);
        _clearButton = buttons.Button("clear.filter.office", Tint.White, size: ButtonSize.Large).Sized(ButtonWidth).Named("clear");
        _applyButton = buttons.Button("apply.filter.office", size: ButtonSize.Large).Sized(ButtonWidth).Named("apply");
    }

    private static Area AddSection(Area list, Phrase name, Tint tint, int columns)
    {
        // Each cell gives up a tight gap from its share: five columns get 916 / 5 = 183.2 less the
        // gap, four get 229 less the gap.
        var section = list.Section(name, tint, columns, RowWidth / columns - Gap.Tight, ElementHeight, Gap.Tight);
        section.Get<GridGroup>()!.Alignment = Corner.Top.Anchor();
        return section;
    }

    private static Button AddElement(Area grid, Phrase name, out PlayerOfficeItemView view)
    {
        var element = grid.Box();
        view = PlayerOfficeItemView.Build(element, CellSize).At(0, 0, from: Corner.Top);
        // The name gets what the picture leaves of the height: 204 - 152 = 52, less a tight gap.
        element.Heading(name, TextSize.Small, TextAlign.Middle).Across(0, 0, 0, ElementHeight - CellSize - Gap.Tight, Corner.Bottom);
        // The whole box is the button, so a tap on the name counts as much as one on the picture;
        // the view goes out separately for the caller to fill.
        return element.AsButton();
    }
}
