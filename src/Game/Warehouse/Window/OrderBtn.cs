using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Chooses an offer by the picture of its client.</summary>
public sealed class OrderBtn : Component, ILayout
{
    private const float Height = 164, PayHeight = 60;

    private Toggle _orderBtn = null!;
    private Image _clientIcon = null!, _rewardIcon = null!, _pointer = null!;
    private Sign _corner = null!, _pay = null!;
    private IOrder? _shown;

    /// <summary>The offer's place in the list.</summary>
    public int Id { get; internal set; }

    /// <summary>So many side by side, of which one is chosen.</summary>
    /// <param name="foot">The room below their faces.</param>
    public static OrderBtn[] Row(Area card, int count, Action<int> onChosen, int foot = 0)
    {
        var clients = card.Row(110, new Padding(0, 0, 0, foot), TextAlign.Middle).Sized(height: Height + foot);
        clients.Object.Add<ToggleGroup>();
        return [.. Enumerable.Range(0, count).Select(id =>
        {
            var button = clients.Add<OrderBtn>().Named($"offer {id + 1}");
            button.Id = id;
            button.SetCallBack(onChosen);
            return button;
        })];
    }

    public void Build(Area area)
    {
        area.AsRow().Object.Add(new SizeFitter { Width = true, Height = true });
        _orderBtn = area.Choice("client/grandpa", area.Object.GetAbove<ToggleGroup>()!);
        _clientIcon = _orderBtn.Get<ChoiceLook>()!.Icon;
        _pointer = area.Icon("well/point", 60).At(0, -54, from: Corner.Bottom).Hidden();
        _rewardIcon = area.RaisedIcon("currency/soft", 64).At(-26, -8, from: Corner.BottomRight);
        _corner = area.Sticker(default, Tint.Violet).At(44, -14, from: Corner.TopRight);
        _corner.Rect.Pivot = new Vector2(0, 1); // a long one reaches further out, and leaves the face free
        _pay = area.Sign("card/white.small", "heading", default, TextSize.Medium, new Padding(16, 16, 0, 6)).Sized(height: PayHeight);
        _pay.At(0, -PayHeight + 20, from: Corner.Bottom);
    }

    /// <summary>It has been chosen, by a click or by code.</summary>
    public void SetCallBack(Action<int> callBack) => _orderBtn.Changed.Add(on =>
    {
        _pointer.SetActiveOptimize(on);
        if (on) callBack(Id);
    });

    /// <summary>Shows the order of a new client, who is seen to come, for he may look like the last one. No order hides the button.</summary>
    /// <param name="worth">Of the goods.</param>
    public void Welcome(IOrder? order, double worth)
    {
        if (order is not null && order != _shown) _clientIcon.Rect.PopUp();
        _shown = order;
        this.SetActiveOptimize(order is not null);
        if (order is null) return;
        string corner = order is VipOrder ? "VIP" : OrderLooks.ExtraOf(order, worth);
        var tint = order switch { VipOrder => Tint.Violet, ISalesOrder { IsGoodDeal: true } => Tint.Green, _ => Tint.Grey };
        Show(OrderLooks.ClientOf(order, Id), corner, tint);
        _rewardIcon.SetActiveOptimize(false);
        _pay.Text = OrderLooks.Pay(order);
    }

    /// <param name="corner">A few signs that mark a special order.</param>
    public void Show(string clientIcon, string orderIcon, string corner, Tint cornerTint)
    {
        Show(clientIcon, corner, cornerTint);
        _rewardIcon.Sprite = Sprites.Get(orderIcon);
    }

    public void Choose()
    {
        _orderBtn.IsOn = true;
        _pointer.SetActiveOptimize(true);
    }

    private void Show(string clientIcon, string corner, Tint cornerTint)
    {
        _clientIcon.Sprite = Sprites.Get(clientIcon);
        _corner.Text = corner;
        _corner.Get<Area>()!.Recolour(cornerTint);
    }
}
