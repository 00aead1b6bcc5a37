using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Chooses an offer by the picture of its client.</summary>
public sealed class OrderBtn : Component, ILayout
{
    private Toggle _orderBtn = null!;
    private Image _clientIcon = null!, _rewardIcon = null!, _pointer = null!;
    private Sign _corner = null!;

    /// <summary>The offer's place in the list.</summary>
    public int Id { get; internal set; }

    public void Build(Area area)
    {
        area.AsRow().Object.Add(new SizeFitter { Width = true, Height = true });
        _orderBtn = area.Choice("client/grandpa", area.Object.GetAbove<ToggleGroup>()!);
        _clientIcon = _orderBtn.Get<ChoiceLook>()!.Icon;
        _pointer = area.Icon("well/point", 60).At(0, -54, from: Corner.Bottom).Hidden();
        _rewardIcon = area.RaisedIcon("currency/soft", 64).At(-26, -8, from: Corner.BottomRight);
        _corner = area.Sticker(default, Tint.Violet).At(-26, -14, from: Corner.TopRight);
    }

    /// <summary>It has been chosen, by a click or by code.</summary>
    public void SetCallBack(Action<int> callBack) => _orderBtn.Changed.Add(on =>
    {
        _pointer.SetActiveOptimize(on);
        if (on) callBack(Id);
    });

    /// <summary>No order hides the button.</summary>
    public void Show(IOrder? order)
    {
        this.SetActiveOptimize(order is not null);
        if (order is null) return;
        _clientIcon.Sprite = Sprites.Get(OrderLooks.ClientOf(order, Id));
        _rewardIcon.Sprite = Sprites.Get(OrderLooks.RewardIconOf(order));
        _corner.Text = order.Type == OrderType.ManualSaleVip ? "VIP" : "";
    }

    public void Choose()
    {
        _orderBtn.IsOn = true;
        _pointer.SetActiveOptimize(true);
    }
}
