/*
 * Builds the controls of the inventory sheet: tabs and filter button on the frame, then slots,
 * grid, foot and explanation in the content. It fills the fields that Initialize attaches handlers
 * to and Show writes into, so it has to run before both. Several arrays are later read by
 * position, which ties the order of building to enum values and slot indices.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class PlayerOfficeInventoryWindow : ILayout
{
    private const float SlotSize = 140, FootHeight = 112, SortWidth = 330;

    public void Build(Area area)
    {
        var frame = area.Sheet("head.office");
        _tabs = frame.AddTabs(("reward/module", "tab.modules.office"), ("reward/recipe", "tab.craft.office"), ("reward/pet", "tab.pets.office"));
        // CurrentTab casts between tab index and enum value, so the tabs above must stand in the
        // order of PlayerOfficeInventoryWindowTab.
        foreach (var tab in Enum.GetValues<PlayerOfficeInventoryWindowTab>()) _tabs[(int)tab].Named($"{tab} tab");
        _filterButton = frame.Get<Area>()!.IconButton("sign/look").At(Gap.Tight, -Gap.Large).Named("filter");

        // All tabs share the slots and the grid.
        var content = frame.Content;
        var slots = content.Row(Gap.Medium, new Padding(0, 0, Gap.Large, Gap.Tight), TextAlign.Middle).Named("slots");
        // One view for each slot, in the order of OfficeSlots.All; Show finds them by
        // slot.Index(), so the two must agree.
        _slotViews = [.. OfficeSlots.All.Select(_ => PlayerOfficeItemView.Build(slots, SlotSize))];
        AddGrid(content);
        AddFoot(content);
        AddInfoPopup(content);
    }

    private void AddFoot(Area content)
    {
        var foot = content.Row(padding: new Padding(Gap.Large, Gap.Large, 0, Gap.Tight)).Sized(height: FootHeight);
        _sortOrderButton = foot.Button(default, Tint.White, "line/down", ButtonSize.Small, iconSize: 36).Sized(SortWidth).Named("sort");
        foot.Spacer();
        _getMoreButton = foot.Button("more.office", Tint.Yellow, "reward/lootbox", ButtonSize.Small).Named("get more").Hidden();
        _infoButton = foot.InfoButton();

        // Raised by FootHeight from the bottom left corner, so that it opens above the sort button
        // and does not cover it.
        _sortOrderDropdown = content.CardColumn()
            .At(Gap.Tight, FootHeight, SortWidth + 2 * Gap.Medium, from: Corner.BottomLeft).Named("orders").Hidden();
        _sortOrderDropdown.Object.Add<CanvasGroup>();
        // Initialize and Show take a button's position for its order, which needs enum values that
        // run from 0 without gaps.
        _sortOrderButtons =
            [.. Enum.GetValues<PlayerOfficeInventorySortingOrder>()
                .Select(order => _sortOrderDropdown.Button(NameOf(order), size: ButtonSize.Small).Named($"{order}"))];
    }

    private void AddInfoPopup(Area content)
    {
        var popup = content.Card().Inset(Gap.Small, Gap.Small, Gap.Small, Gap.Small).AsColumn(Gap.Medium, new Padding(Gap.Wide));
        PlayerOfficeTutorialWindow.Explain(popup);
        _infoPopup = popup.AsButton().Named("explanation").Hidden();
    }
}
