/*
 * Builds the module card along the bottom edge: head, set row and buttons. The set row and the
 * buttons hold views for both cases, with and without a pet, equipped and not; SetItem decides
 * which of them are seen.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class PlayerOfficeModuleItemWindow : ILayout
{
    private const float SetCellSize = 108, ButtonHeight = 108;

    public void Build(Area area)
    {
        var rim = area.Solid("window/frame").AsColumn(0, new Padding(Gap.Small, Gap.Small, Gap.Small, 30)).FitHeight()
            .Across(WindowFrame.Edge, WindowFrame.Edge, WindowFrame.Edge, from: Corner.Bottom);
        var card = rim.Plate("window/content").AsColumn(Gap.Medium, new Padding(30)).FitHeight();
        rim.CloseButton().At(-14, -30, from: Corner.TopRight);

        _head = card.Add<ModuleHead>();

        var set = card.Centred(Gap.Small);
        // ShowSet looks these up by slot.Index(), so they must follow the order of
        // OfficeSlots.All.
        _setContent = [.. OfficeSlots.All.Select(_ => PlayerOfficeItemView.Build(set, SetCellSize))];
        _petArrow = set.Icon("sign/next", 44);
        _petView = PlayerOfficeItemView.Build(set, SetCellSize);

        var buttons = card.EqualRow().Sized(height: ButtonHeight);
        // Equip and unequip are never shown together, so two buttons at a time share the row.
        _equipButton = buttons.Button("equip.office", Tint.Teal).Named("equip");
        _unequipButton = buttons.Button("unequip.office", Tint.White).Named("unequip");
        _upgradeButton = buttons.Button("upgrade.builds").Named("upgrade");
    }
}
