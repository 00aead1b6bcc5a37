using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class PlayerOfficeInventoryFilterPopup : ILayout
{
    private const int Columns = 4;
    private const float ElementWidth = 229, ElementHeight = 164, CellSize = 116, FootHeight = 164, ButtonWidth = 440;

    public void Build(Area area)
    {
        var content = area.FullWindow("head.filter.office").Content;
        var list = content.List(Gap.Small);
        _rarities = list.Section("rarity.filter.office", Tint.Blue, Columns, ElementWidth, ElementHeight, Gap.Tight);
        _slots = list.Section("slot.filter.office", Tint.Pink, Columns, ElementWidth, ElementHeight, Gap.Tight);
        _sets = list.Section("set.filter.office", Tint.Yellow, Columns, ElementWidth, ElementHeight, Gap.Tight);

        var buttons = content.Centred().Sized(height: FootHeight);
        _clearButton = buttons.Button("clear.filter.office", Tint.White, size: ButtonSize.Large).Sized(ButtonWidth).Named("clear");
        _applyButton = buttons.Button("apply.filter.office", size: ButtonSize.Large).Sized(ButtonWidth).Named("apply");
    }

    private static Button AddElement(Area grid, Phrase name, out PlayerOfficeItemView view)
    {
        var element = grid.Box();
        view = PlayerOfficeItemView.Build(element, CellSize).At(0, 0, from: Corner.Top);
        element.Heading(name, TextSize.Small, TextAlign.Middle).Across(0, 0, 0, ElementHeight - CellSize - Gap.Tight, Corner.Bottom);
        return element.AsButton();
    }
}
