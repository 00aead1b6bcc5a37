using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The warehouse window: what is in stock, the order under way, those that wait, and those to choose from.</summary>
[Window]
public sealed partial class WarehouseUiView : PanelBase
{
    private readonly Dictionary<ProductType, ProductsTypeLoadPanel> _productLoadPanels = [];
    private TextLabel _totalProductCountText = null!, _estimatedCostText = null!, _roomText = null!, _clogText = null!, _orderedText = null!;
    private Bar _currentLoad = null!;
    private Image _loadBarWarningIcon = null!;
    private Area _boostersPanel = null!, _noOffersCard = null!, _managerOrderBlock = null!;

    /// <summary>Leads to the manager who makes the warehouse larger.</summary>
    public Button MoreRoom { get; private set; } = null!;

    public WarehouseBoosterPanel SuddenSaleBooster { get; private set; } = null!;
    public WarehouseBoosterPanel SpeedUpBooster { get; private set; } = null!;

    public AcceptedOrdersPanel AcceptedOrders { get; private set; } = null!;

    public NewOrdersPanel NewOrders { get; private set; } = null!;
    public WarehouseCharacterPanel CharacterPanel { get; private set; } = null!;
    public WaitNewOrdersPanel WaitNewOrders { get; private set; } = null!;

    public ManagerOrderLockedPanel ManagerOrderLocked { get; private set; } = null!;
    public WaitNewManagerOrderPanel ManagerOrderState { get; private set; } = null!;

    public Area WorkshopOrderBlock { get; private set; } = null!;
    public NewWorkshopOrderPanel NewWorkshopOrder { get; private set; } = null!;
    public WaitNewWorkshopOrderPanel WaitNewWorkshopOrder { get; private set; } = null!;
    public WaitWorkshopBuildingPanel WaitWorkshopBuilding { get; private set; } = null!;

    public ScrollView OrdersScroll { get; private set; } = null!;

    // Where lessons point.
    public UiRect OrderClaimButtonPosition => AcceptedOrders.CompletedSale.ClaimButtonRect;
    public UiRect WorkshopTutorialAcceptOrderButtonPosition => NewWorkshopOrder.AcceptOrderButton.Rect;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void ActivateWithResetPosition() => ActivateWithOffsetPosition(0);

    /// <summary>Opens it scrolled down by so much.</summary>
    public void ActivateWithOffsetPosition(float offset)
    {
        Activate();
        OrdersScroll.Position = new Vector2(0, offset);
    }

    /// <summary>An accepted delivery is among the orders at the top; else its card below all others tells of it.</summary>
    public void OpenAtDelivery()
    {
        ActivateWithResetPosition();
        if (!AcceptedOrders.Delivery.HasOrder) ShowDeliveries();
    }

    /// <summary>Scrolls to what the workshop asks for.</summary>
    public void ShowDeliveries() => OrdersScroll.FocusOnItem(WorkshopOrderBlock.Rect);

    /// <summary>Scrolls to where the manager's sales are switched on and off.</summary>
    public void ShowManagerOrders() => OrdersScroll.FocusOnItem(_managerOrderBlock.Rect);

    /// <param name="loadPercent">The stored share in per cent.</param>
    public void SetCurrentLoad(int totalProductCount, int loadPercent, double estimatedCost)
    {
        bool isNearlyFull = loadPercent >= WarehouseStock.NearlyFull;
        _totalProductCountText.Say("pool.product.SnO", totalProductCount);
        _estimatedCostText.Say("price.product.SnO", Money.Soft(estimatedCost));
        _currentLoad.Tint = isNearlyFull ? Tint.Red : Tint.Yellow;
        _currentLoad.Show(Math.Min(loadPercent / 100f, 1), $"{loadPercent}%");
        _loadBarWarningIcon.SetActiveOptimize(isNearlyFull);
    }

    /// <summary>Tells how many panels there is room for, and once there are smaller pieces, how many of these.</summary>
    public void SetRoom(int capacity, bool hasSlices)
    {
        const ProductType Panel = ProductType.ProductType1, Slice = ProductType.ProductType2;
        _roomText.Say("room.SnO", hasSlices
            ? OrderLooks.Either(capacity, Slice, FinishedProductStorage.ConvertWeightToCount(capacity, Slice))
            : Phrase.Plain(Money.Of(OrderLooks.IconOf(Panel), capacity)));
    }

    /// <param name="places">What the next level of the warehouse's manager adds; 0 when there is none, or nothing to be told yet.</param>
    /// <param name="manager">The sprite of his face.</param>
    /// <param name="missing">What that level still lacks; empty when the player can have it now.</param>
    public void SetMoreRoom(int places, string manager, string missing)
    {
        MoreRoom.SetActiveOptimize(places > 0);
        MoreRoom.Look.Tint = missing.Length == 0 ? Tint.Blue : Tint.White;
        MoreRoom.Verb.Say(Phrase.Plain("{0} +{1}", Phrase.Of("storage.popup.managers"), places));
        MoreRoom.Text = missing.Length == 0 ? Money.Icon(manager) : missing;
    }

    /// <summary>Tells what takes up the room, and marks the offers that make some; null while there is enough, or nobody to sell it to.</summary>
    public void SetClog(ProductType? type)
    {
        _clogText.SetActiveOptimize(type is not null);
        if (type is { } clog) _clogText.Say("clog.SnO", Phrase.Of(OrderLooks.NameOf(clog)));
        NewOrders.SetClog(type);
    }

    /// <summary>Tells why other goods do not come; null when all do.</summary>
    public void SetOrderedFirst(ProductType? type)
    {
        _orderedText.SetActiveOptimize(type is not null);
        if (type is { } ordered) _orderedText.Say(OrderLooks.First(ordered));
    }

    /// <summary>Panels are always listed, the other kinds while there are some.</summary>
    /// <inheritdoc cref="ProductsTypeLoadPanel.SetCount"/>
    public void SetLoaded(int count, ProductType type, int percent)
    {
        _productLoadPanels[type].SetActiveOptimize(count > 0 || type == ProductType.ProductType1);
        _productLoadPanels[type].SetCount(count, percent);
    }

    public void SetGrayScaled(ProductType type, bool state) => _productLoadPanels[type].SetIconGrayScale(state);

    public void SetBoostersVisible(bool visible) => _boostersPanel.SetActiveOptimize(visible);

    public void SetManagerOrderBlockVisible(bool visible) => _managerOrderBlock.SetActiveOptimize(visible);

    /// <summary>The keeper and the wait for offers share a card.</summary>
    public void SetCharacterVisible(bool visible) => _noOffersCard.SetActiveOptimize(visible);

    /// <summary>During the lesson about a full warehouse nothing can be done here but to take a sale.</summary>
    public void FullWarehouseTutorialStepActive(bool state)
    {
        NewOrders.SetRefreshOrdersButtonActive(!state);
        NewWorkshopOrder.SetAcceptOrderButtonActive(!state);
        AcceptedOrders.Sale.SetCancelActive(!state);
        AcceptedOrders.ManagerSale.SetCancelActive(!state);
        ManagerOrderLocked.SetActiveButton(!state);
        MoreRoom.Interactable = !state;
        ManagerOrderState.SetActiveToggle(!state);
        WaitWorkshopBuilding.SetActiveButton(!state);
    }
}
