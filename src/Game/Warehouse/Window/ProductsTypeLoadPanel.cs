using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How much of one product the warehouse holds.</summary>
public sealed class ProductsTypeLoadPanel : Component, ILayout
{
    private Image _icon = null!;
    private TextLabel _countTxt = null!, _shareText = null!, _nameText = null!;

    public void Build(Area area)
    {
        var card = area.Well().Inset().AsRow(Gap.Tight, new Padding(Gap.Small, Gap.Small, 0, 0));
        _icon = card.Icon("product/panel", 96);
        var lines = card.Column(0).Fill();
        var amounts = lines.Row(Gap.Small);
        _countTxt = amounts.Heading(size: TextSize.Large);
        _shareText = amounts.Description();
        _nameText = lines.Description(size: TextSize.Small);
    }

    public void SetProduct(ProductType type)
    {
        _icon.Sprite = Sprites.Get(OrderLooks.IconOf(type));
        _nameText.Say(OrderLooks.NameOf(type));
    }

    /// <param name="percent">Of all the room, of which a slice takes less than a panel.</param>
    public void SetCount(int count, int percent)
    {
        _countTxt.Text = $"{count}";
        _shareText.Text = count > 0 ? $"{percent}%" : "";
    }

    /// <summary>Grey says that no more of it will come.</summary>
    public void SetIconGrayScale(bool state) => _icon.SetGrayscale(state);
}
