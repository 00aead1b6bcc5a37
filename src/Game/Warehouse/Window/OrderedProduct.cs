using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What an order asks for: the picture of the product, and how many.</summary>
public sealed class OrderedProduct : Component
{
    private Image _icon = null!;
    private TextLabel _count = null!;

    /// <param name="on">The tint of the card that it lies on.</param>
    public static OrderedProduct In(Area area, float textSize, Tint on = Tint.White)
    {
        const float IconToText = 1.7f;
        var row = area.Row(Gap.Tight);
        return row.Object
            .Add(new OrderedProduct { _icon = row.Icon("product/panel", textSize * IconToText), _count = row.Heading(size: textSize, on: on) });
    }

    public void Show(IOrder order)
    {
        _icon.Sprite = Sprites.Get(OrderLooks.IconOf(order.ProductType));
        _count.Text = $"×{order.ProductCount}";
    }
}
