/*
 * Shows one product's picture, name and stock on a small card. After Build, SetProduct picks the
 * product, while SetCount and SetIconGrayScale can be called on their own whenever the stock
 * changes.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How much of one product the warehouse holds.</summary>
public sealed class ProductsTypeLoadPanel : Component, ILayout
{
    private Image _icon = null!;
    private TextLabel _countTxt = null!, _nameText = null!;

    public void Build(Area area)
    {
        var card = area.Card(small: true).Inset().AsRow(Gap.Tight, new Padding(Gap.Small, Gap.Small, 0, Gap.Tight));
        _icon = card.Icon("product/panel", 96);
        var lines = card.Column(0).Fill();
        _countTxt = lines.Heading(size: TextSize.Large);
        _nameText = lines.Description(size: TextSize.Small);
        _nameText.Wrap = false;
    }

    public void SetProduct(ProductType type)
    {
        // Picture and name come from the same table, indexed by the enum's number, so a type
        // outside 0 to 2 would throw.
        _icon.Sprite = Sprites.Get(OrderLooks.IconOf(type));
        _nameText.Say(OrderLooks.NameOf(type));
    }

    public void SetCount(int count) => _countTxt.Text = $"{count}";

    /// <summary>Grey says that no more of it will come.</summary>
    public void SetIconGrayScale(bool state) => _icon.SetGrayscale(state);
}
