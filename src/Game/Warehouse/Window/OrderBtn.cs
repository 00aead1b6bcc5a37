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

    /// <summary>So many side by side, of which one is chosen.</summary>
    public static OrderBtn[] Row(Area card, int count, Action<int> onChosen)
    {
        var clients = card.Centred(110).Sized(height: 164);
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
        Show(OrderLooks.ClientOf(order, Id), OrderLooks.RewardIconOf(order), order.Type == OrderType.ManualSaleVip ? "VIP" : "");
    }

    /// <param name="corner">A few signs that mark a special order.</param>
    public void Show(string clientIcon, string orderIcon, string corner, Tint cornerTint = Tint.Violet)
    {
        _clientIcon.Sprite = Sprites.Get(clientIcon);
        _rewardIcon.Sprite = Sprites.Get(orderIcon);
        _corner.Text = corner;
        _corner.Get<Area>()!.Recolour(cornerTint);
    }

    public void Choose()
    {
        _orderBtn.IsOn = true;
        _pointer.SetActiveOptimize(true);
    }
}
