/*
 * Keeps the current offers and the index of the chosen one, and shows that offer's product,
 * reward, notes and buttons. SetOrdersList takes a new list, fills the client buttons and chooses
 * the first offer; a later choice of a button arrives at SetOrderValue with its index.
 * SetOrderValue is the one path that redraws the details, and Refresh uses it too. Build must run
 * before any of this.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The offers to choose from, and all about the chosen one.</summary>
public sealed partial class NewOrdersPanel : Component
{
    private static readonly AdInfo DoublingAdvert = new(AdInfo.AdType.Rewarded, "warehouse", "reward x2", "order");
    private static readonly AdInfo VipAdvert = new(AdInfo.AdType.Rewarded, "warehouse", "vip-order", "vip-order");

    private readonly List<OrderBtn> _ordersButtons = [];
    private TextLabel _orderHeader = null!, _orderRewardText = null!, _materialOrderText = null!, _vipClubText = null!, _orderCancelledText = null!;
    private OrderedProduct _product = null!;
    private Sign _goodDealIcon = null!, _materialIcon = null!, _vipNews = null!;
    private TooltipButton _workshopCapTooltipButton = null!;
    private Area _notes = null!;
    private Button _acceptOrderButton = null!, _rejectOrderButton = null!;
    private RewardAdButton _acceptOrderX2Button = null!, _acceptVipOrderButton = null!;

    private IReadOnlyList<IOrder> _currentOrders = [];
    private IWorkshopMaterials? _workshopMaterials;
    private bool _isClubMember;

    public int CurrentOrderSelectedIndex { get; private set; }

    /// <summary>
    /// Needs a list with offers: it throws before the first one has been set. After an empty list
    /// it still returns the earlier choice, since SetOrdersList does not store an empty list.
    /// </summary>
    public IOrder CurrentOrderSelected => _currentOrders[CurrentOrderSelectedIndex];

    /// <summary>Shows a new list with its first offer chosen. An empty list hides the panel, and the same list changes nothing.</summary>
    /// <param name="workshopMaterials">Null until the workshop stands.</param>
    public void SetOrdersList(IReadOnlyList<IOrder> orders, IWorkshopMaterials? workshopMaterials = null, bool isClubMember = false)
    {
        this.SetActiveOptimize(orders.Count > 0);
        // Lists are compared by reference, so one changed in place counts as the same and needs
        // Refresh to show the change. A change of club membership gets through, because it alters
        // the notes and the doubling button.
        if (orders.Count == 0 || (orders == _currentOrders && isClubMember == _isClubMember)) return;
        // The fields are set before any button is chosen, because choosing can call SetOrderValue,
        // which reads them.
        _currentOrders = orders;
        _workshopMaterials = workshopMaterials;
        _isClubMember = isClubMember;
        // Ids past the end yield null, which hides the button: with two offers the button with Id
        // 2 disappears.
        foreach (var button in _ordersButtons) button.Show(orders.ElementAtOrDefault(button.Id));
        _vipNews.SetActiveOptimize(orders.Any(static order => order.Type == OrderType.ManualSaleVip));
        _ordersButtons[0].Choose();
        // Called directly as well, so that the first offer is shown even if its toggle was already
        // on and raises no change. A second call with the same index gives the same result.
        SetOrderValue(0);
    }

    /// <summary>Shows the chosen offer again, since what the workshop needs may have changed.</summary>
    public void Refresh()
    {
        if (_currentOrders.Count > 0) SetOrderValue(CurrentOrderSelectedIndex);
    }

    public void SetTakeOrderCallBack(Action takeOrderCallBack, Action takeOrderX2Callback)
    {
        _acceptOrderButton.Clicked.Add(takeOrderCallBack);
        _acceptOrderX2Button.OnReward(DoublingAdvert, takeOrderX2Callback);
        // The VIP button shares the callback of the plain accept button and differs only in the
        // advert before it. Doubling has a callback of its own.
        _acceptVipOrderButton.OnReward(VipAdvert, takeOrderCallBack);
    }

    public void SetCancelOrderCallback(Action cancelOrderCallback) => _rejectOrderButton.Clicked.Add(cancelOrderCallback);

    public void SetRefreshOrdersButtonActive(bool state) => _rejectOrderButton.Interactable = state;

    private void SetOrderValue(int index)
    {
        // The index has to be stored first, because CurrentOrderSelected reads it on the next
        // line.
        CurrentOrderSelectedIndex = index;
        var order = CurrentOrderSelected;
        _orderHeader.Say(order.Type == OrderType.ManualSaleVip ? "mod.vipOrder.SnO" : "mod.Order.SnO");
        _product.Show(order);
        _orderRewardText.Text = OrderLooks.ShortReward(order);
        _goodDealIcon.SetActiveOptimize(order is ISalesOrder { IsGoodDeal: true });
        _materialIcon.SetActiveOptimize(order.Type == OrderType.ManualSaleForMaterial);
        ShowNotes(order);
        ShowButtons(order);
    }

    private void ShowNotes(IOrder order)
    {
        int need = 0;
        bool isStoreFull = false;
        // For other orders, or before the workshop stands, need stays 0 and isStoreFull false,
        // which hides both material notes below.
        if (order is WorkshopMaterialOrder trade && _workshopMaterials is not null)
        {
            need = _workshopMaterials.GetRequiredMaterialsForCurrentOrder(trade.RewardProductType);
            isStoreFull = _workshopMaterials.IsMaterialsAtMax(trade.RewardProductType);
            _materialOrderText.Say(Phrase.Plain("{0} {1}", Money.Of(OrderLooks.RewardIconOf(trade), need), Phrase.Of("need.materials.SnO")));
        }
        bool hasClubBonus = _isClubMember && order.Type == OrderType.ManualSale;
        _materialOrderText.SetActiveOptimize(need > 0);
        _workshopCapTooltipButton.SetActiveOptimize(isStoreFull);
        _vipClubText.SetActiveOptimize(hasClubBonus);
        _notes.SetActiveOptimize(need > 0 || isStoreFull || hasClubBonus);
    }

    private void ShowButtons(IOrder order)
    {
        // An open ManualSale shows reject, accept and, for those outside the club, the doubling
        // advert. An open VIP order shows reject and the VIP advert. In any state but Created only
        // the cancelled text is left.
        bool isOpen = order.State == OrderState.Created;
        bool isVip = order.Type == OrderType.ManualSaleVip;
        _acceptOrderButton.SetActiveOptimize(isOpen && !isVip);
        _acceptOrderX2Button.SetActiveOptimize(isOpen && order.Type == OrderType.ManualSale && !_isClubMember);
        _acceptVipOrderButton.SetActiveOptimize(isOpen && isVip);
        _rejectOrderButton.SetActiveOptimize(isOpen);
        _orderCancelledText.SetActiveOptimize(!isOpen);
    }
}
