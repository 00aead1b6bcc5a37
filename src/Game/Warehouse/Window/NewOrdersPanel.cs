using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Orders to choose from, and all about the chosen one.</summary>
public sealed partial class NewOrdersPanel : Component
{
    private readonly List<OrderBtn> _ordersButtons = [];
    private IReadOnlyList<OrderItem> _currentOrders = [];
    private TextLabel _orderHeader = null!, _productCountText = null!, _orderRewardText = null!;
    private Image _productIcon = null!;
    private Sign _goodDealIcon = null!, _timerText = null!;
    private Button _acceptOrderButton = null!, _acceptOrderX2Button = null!, _rejectOrderButton = null!;

    public int CurrentOrderSelectedIndex { get; private set; }

    /// <summary>At most as many as there are buttons.</summary>
    public void SetOrdersList(params IReadOnlyList<OrderItem> orders)
    {
        Object.SetActive(true);
        _currentOrders = orders;
        for (int i = 0; i < _ordersButtons.Count; i++) _ordersButtons[i].Show(orders.ElementAtOrDefault(i));
        _ordersButtons[0].Choose();
        SetOrderValue(0);
    }

    public void SetOrderValue(int index)
    {
        CurrentOrderSelectedIndex = index;
        var order = _currentOrders[index];
        (_orderHeader.Text, _productIcon.Sprite) = (order.Name, Sprites.Get(order.Product));
        (_productCountText.Text, _orderRewardText.Text) = ($"×{order.ProductCount}", order.Reward);
        _goodDealIcon.Object.SetActive(order.IsGoodDeal);
    }

    /// <param name="text">When the orders will be replaced by others.</param>
    public void SetTimerText(string text) => _timerText.Text = text;

    public void SetTakeOrderCallBack(Action takeOrderCallBack, Action takeOrderX2Callback)
    {
        _acceptOrderButton.Clicked.Add(takeOrderCallBack);
        _acceptOrderX2Button.Clicked.Add(takeOrderX2Callback);
    }

    public void SetCancelOrderCallback(Action cancelOrderCallback) => _rejectOrderButton.Clicked.Add(cancelOrderCallback);

    protected override void OnCreate()
    {
        foreach (var button in _ordersButtons) button.SetCallBack(SetOrderValue);
    }
}
