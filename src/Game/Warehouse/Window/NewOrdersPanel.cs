using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The offers to choose from, and all about the chosen one.</summary>
public sealed partial class NewOrdersPanel : Component
{
    private static readonly AdInfo DoublingAdvert = new(AdInfo.AdType.Rewarded, "warehouse", "reward x2", "order");
    private static readonly AdInfo VipAdvert = new(AdInfo.AdType.Rewarded, "warehouse", "vip-order", "vip-order");

    private readonly List<OrderBtn> _ordersButtons = [];
    private TextLabel _orderHeader = null!, _orderRewardText = null!, _payNote = null!;
    private TextLabel _vipClubText = null!, _clogText = null!, _orderCancelledText = null!, _worthText = null!, _extraText = null!;
    private OrderedProduct _product = null!;
    private Sign _goodDealIcon = null!, _materialIcon = null!, _vipNews = null!;
    private TooltipButton _workshopCapTooltipButton = null!;
    private Button _acceptOrderButton = null!, _rejectOrderButton = null!;
    private RewardAdButton _acceptOrderX2Button = null!, _acceptVipOrderButton = null!;
    private SecondThoughts _doubts = null!;

    private Func<IOrder, double> _worthOf = static _ => 0;
    private IReadOnlyList<IOrder> _currentOrders = [];

    /// <summary>Of each offer's goods when the player came to look; it stays while he compares.</summary>
    private double[] _worths = [];

    private IWorkshopMaterials? _workshopMaterials;
    private bool _isClubMember;
    private ProductType? _clog;

    public int CurrentOrderSelectedIndex { get; private set; }

    public IOrder CurrentOrderSelected => _currentOrders[CurrentOrderSelectedIndex];

    /// <summary>Shows a new list; an offer that stays in it stays chosen. An empty list hides the panel, and the same list changes nothing.</summary>
    /// <param name="workshopMaterials">Null until the workshop stands.</param>
    public void SetOrdersList(IReadOnlyList<IOrder> orders, IWorkshopMaterials? workshopMaterials = null, bool isClubMember = false)
    {
        this.SetActiveOptimize(orders.Count > 0);
        if (orders.Count == 0 || (orders == _currentOrders && isClubMember == _isClubMember)) return;
        var chosen = _currentOrders.Count > 0 ? CurrentOrderSelected : null;
        int place = PlaceOf(chosen, orders);
        if (chosen is { State: OrderState.Created } && orders[place] != chosen) InputFeed.Ignore(FirstGlance.Length);
        _currentOrders = orders;
        _workshopMaterials = workshopMaterials;
        _isClubMember = isClubMember;
        _worths = [.. orders.Select(_worthOf)];
        foreach (var button in _ordersButtons) button.Welcome(orders.ElementAtOrDefault(button.Id), _worths.ElementAtOrDefault(button.Id));
        _vipNews.SetActiveOptimize(orders.Any(static order => order.Type == OrderType.ManualSaleVip));
        _ordersButtons[place].Choose();
        SetOrderValue(place);
    }

    /// <summary>Shows the next list anew, since what the workshop needs and what goods are worth may have changed.</summary>
    public void BeginAnew() => _currentOrders = [];

    /// <param name="worthOf">Tells what the goods of an order are worth.</param>
    public void SetWorth(Func<IOrder, double> worthOf) => _worthOf = worthOf;

    /// <summary>What should leave first, since it takes up the room; null while there is enough.</summary>
    public void SetClog(ProductType? type)
    {
        if (type == _clog) return;
        _clog = type;
        if (_currentOrders.Count > 0) ShowNotes(CurrentOrderSelected);
    }

    public void SetTakeOrderCallBack(Action takeOrderCallBack, Action takeOrderX2Callback)
    {
        _acceptOrderButton.Clicked.Add(takeOrderCallBack);
        _acceptOrderX2Button.OnReward(DoublingAdvert, takeOrderX2Callback);
        _acceptVipOrderButton.OnReward(VipAdvert, takeOrderCallBack);
    }

    /// <param name="isKnown">The button lies beside those that accept an offer, so it tells what it does until the player knows.</param>
    public void SetCancelOrderCallback(Func<bool> isKnown, Action cancelOrderCallback) => _rejectOrderButton.Clicked.Add(() =>
    {
        if (isKnown()) cancelOrderCallback();
        else _doubts.Ask(static () => "away.SnO", cancelOrderCallback);
    });

    public void SetRefreshOrdersButtonActive(bool state) => _rejectOrderButton.Interactable = state;

    /// <summary>The first place for who is not among them.</summary>
    private static int PlaceOf(IOrder? chosen, IReadOnlyList<IOrder> orders)
    {
        int place = orders.Count - 1;
        while (place > 0 && orders[place] != chosen) place--;
        return place;
    }

    private void SetOrderValue(int index)
    {
        CurrentOrderSelectedIndex = index;
        var order = CurrentOrderSelected;
        _orderHeader.Say(order.Type == OrderType.ManualSaleVip ? "mod.vipOrder.SnO" : "mod.Order.SnO");
        _product.Show(order);
        _orderRewardText.Text = OrderLooks.ShortReward(order);
        _worthText.Say("base.product.SnO", Money.Soft(_worths[index]));
        _extraText.Text = OrderLooks.ExtraOf(order, _worths[index]);
        _goodDealIcon.SetActiveOptimize(order is ISalesOrder { IsGoodDeal: true });
        _materialIcon.SetActiveOptimize(order.Type == OrderType.ManualSaleForMaterial);
        ShowNotes(order);
        ShowButtons(order);
    }

    private void ShowNotes(IOrder order)
    {
        int need = 0;
        bool isStoreFull = false;
        if (order is WorkshopMaterialOrder trade && _workshopMaterials is not null)
        {
            need = _workshopMaterials.GetRequiredMaterialsForCurrentOrder(trade.RewardProductType);
            isStoreFull = _workshopMaterials.IsMaterialsAtMax(trade.RewardProductType);
            _payNote.Say(Phrase.Plain("{0} {1}", Money.Of(OrderLooks.MaterialIconOf(trade), need), Phrase.Of("need.materials.SnO")));
        }
        if (order is VipOrder vip) _payNote.Say(vip.LootboxID + ".name");
        bool hasPayNote = need > 0 || order is VipOrder;
        _payNote.SetActiveOptimize(hasPayNote);
        _workshopCapTooltipButton.SetActiveOptimize(isStoreFull);
        bool makesRoom = order.ProductType == _clog && !hasPayNote;
        _clogText.SetActiveOptimize(makesRoom);
        _vipClubText.SetActiveOptimize(_isClubMember && order.Type == OrderType.ManualSale && !makesRoom);
    }

    private void ShowButtons(IOrder order)
    {
        bool isOpen = order.State == OrderState.Created;
        bool isVip = order.Type == OrderType.ManualSaleVip;
        _acceptOrderButton.SetActiveOptimize(isOpen && !isVip);
        _acceptOrderX2Button.SetActiveOptimize(isOpen && order.Type == OrderType.ManualSale && !_isClubMember);
        _acceptVipOrderButton.SetActiveOptimize(isOpen && isVip);
        _rejectOrderButton.SetActiveOptimize(isOpen);
        _orderCancelledText.SetActiveOptimize(!isOpen);
    }
}
