using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Chooses an order by the picture of its client.</summary>
public sealed partial class OrderBtn : Component
{
    private Toggle _orderBtn = null!;
    private Image _clientIcon = null!, _pointer = null!;
    private Sign _corner = null!;

    /// <summary>The order's place in the list.</summary>
    public int Id { get; internal set; }

    /// <summary>It has been chosen, by a click or by code.</summary>
    public void SetCallBack(Action<int> callBack) => _orderBtn.Changed.Add(on =>
    {
        _pointer.Object.SetActive(on);
        if (on) callBack(Id);
    });

    /// <summary>No order hides the button.</summary>
    public void Show(OrderItem? order)
    {
        Object.SetActive(order is not null);
        if (order is null) return;
        _clientIcon.Sprite = Sprites.Get(order.Client);
        _corner.Text = order.Sticker;
        _corner.Get<Area>()!.Recolour(order.StickerTint);
    }

    public void Choose() => _orderBtn.IsOn = true;
}
