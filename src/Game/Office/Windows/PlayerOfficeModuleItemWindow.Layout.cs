using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class PlayerOfficeModuleItemWindow : ILayout
{
    private const float SetCellSize = 108, ButtonHeight = 108;
    private const int Rim = Gap.Small, LowerRim = 30, Inner = 30;

    public void Build(Area area)
    {
        var rim = area.Solid("window/frame").AsColumn(0, new Padding(Rim, Rim, Rim, LowerRim)).FitHeight()
            .Across(WindowFrame.Edge, WindowFrame.Edge, WindowFrame.Edge, from: Corner.Bottom);
        Card = rim.Rect;
        var card = rim.Plate("window/content").AsColumn(Gap.Tight, new Padding(Inner)).FitHeight();

        // In the place of the sheet's own cross, whatever the card shows.
        area.CloseButton().At(WindowFrame.Edge - 14, WindowFrame.SheetTop - 30, from: Corner.TopRight);

        // The card leaves the sheet its title: of the few that say more, the rest scrolls.
        var view = card.Box("words");
        var words = view.List(Gap.Medium, new Padding(0, 0, 0, Gap.Small));
        _words = words.Object.Parent!.Get<ScrollView>()!;
        view.Object.Add(new SizeFitter
        {
            Height = true, Content = words.Rect,
            MostHeight = WindowFrame.SheetHeight - WindowFrame.Top - Rim - LowerRim - 2 * Inner - Gap.Tight - ButtonHeight,
        });
        _head = words.Add<ModuleHead>();
        _comparison = words.Add<SlotComparison>();

        _set = words.Centred(Gap.Small).Named("set");
        _setContent = [.. OfficeSlots.All.Select(_ => PlayerOfficeItemView.Build(_set, SetCellSize))];
        _set.Icon("sign/next", 44);
        _petView = PlayerOfficeItemView.Build(_set, SetCellSize);

        // Each keeps its place, so that no second click meets another one.
        var buttons = card.EqualRow().Sized(height: ButtonHeight);
        _equipButton = buttons.Button("equip.office", Tint.Teal).Named("equip");
        _upgradeButton = buttons.Button("upgrade.builds").Named("upgrade");
        _unequipButton = buttons.Button("unequip.office", Tint.White).Named("unequip");
    }
}
