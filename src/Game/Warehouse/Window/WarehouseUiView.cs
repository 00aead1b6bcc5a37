/*
 * Shows the state of the warehouse: stock, load, boosters, the current order, the queue and the
 * offers. Build in the layout half creates the widgets, Initialize registers the view, and the
 * setters here then draw the values they are given, without keeping stock or orders themselves.
 * Panels with a public property are driven directly by whoever uses the window, while private ones
 * are reached through the setters. The fields are null until Build has run, so no setter may be
 * called before it.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The warehouse window: what is in stock, the order under way, those that wait, and those to choose from.</summary>
[Window]
public sealed partial class WarehouseUiView : PanelBase
{
    /// <summary>
    /// Filled once by AddProducts, with one entry for each of WarehouseStock.Kinds.
    /// </summary>
    private readonly Dictionary<ProductType, ProductsTypeLoadPanel> _productLoadPanels = [];
    /// <summary>
    /// Holds a fixed number of places, QueuePlaces, however many orders wait.
    /// </summary>
    private readonly List<QueueOrderPanel> _queueOrders = [];
    private TextLabel _totalProductCountText = null!, _estimatedCostText = null!;
    private Bar _currentLoad = null!;
    private Image _loadBarWarningIcon = null!;
    /// <summary>
    /// Containers of whole sections: hiding one hides all that lies in it, whatever the state of
    /// the panels inside.
    /// </summary>
    private Area _boostersPanel = null!, _noOffersCard = null!, _managerOrderBlock = null!;
    private Button _idleLoaderButton = null!, _idleLoaderWorkshopButton = null!;

    public WarehouseBoosterPanel SuddenSaleBooster { get; private set; } = null!;
    public WarehouseBoosterPanel SpeedUpBooster { get; private set; } = null!;

    public EmptyCurrentOrderPanel EmptyCurrentOrder { get; private set; } = null!;
    public CompletedSaleOrderPanel CompletedSaleOrder { get; private set; } = null!;
    public CurrentSaleOrderPanel CurrentSaleOrder { get; private set; } = null!;
    public CurrentWorkshopOrderPanel CurrentWorkshopOrder { get; private set; } = null!;
    public EmptyQueueOrderPanel EmptyQueueOrder { get; private set; } = null!;
    public IReadOnlyList<QueueOrderPanel> QueueOrders => _queueOrders;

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
    public UiRect OrderClaimButtonPosition => CompletedSaleOrder.ClaimButtonRect;
    public UiRect WorkshopTutorialAcceptOrderButtonPosition => NewWorkshopOrder.AcceptOrderButton.Rect;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void ActivateWithResetPosition() => ActivateWithOffsetPosition(0);

    /// <summary>Opens it scrolled down by so much.</summary>
    public void ActivateWithOffsetPosition(float offset)
    {
        // Activation comes first, so the offset has the last word on where the list stands.
        Activate();
        OrdersScroll.Position = new Vector2(0, offset);
    }

    /// <param name="loadPercent">The stored share in per cent.</param>
    public void SetCurrentLoad(int totalProductCount, int loadPercent, double estimatedCost)
    {
        // The limit itself counts as nearly full. The red bar and the warning sign both hang on
        // this one value, so they cannot disagree.
        bool isNearlyFull = loadPercent >= WarehouseStock.NearlyFull;
        _totalProductCountText.Say("pool.product.SnO", totalProductCount);
        _estimatedCostText.Say("price.product.SnO", Money.Soft(estimatedCost));
        _currentLoad.Tint = isNearlyFull ? Tint.Red : Tint.Yellow;
        // The division by 100f keeps the fraction, so 85 gives 0.85. Above 100 the bar stops at
        // full while the text tells the real share: 120 fills it to 1 and reads "120%".
        _currentLoad.Show(Math.Min(loadPercent / 100f, 1), $"{loadPercent}%");
        _loadBarWarningIcon.SetActiveOptimize(isNearlyFull);
    }

    /// <summary>Panels are always listed, the other kinds while there are some.</summary>
    public void SetLoaded(int count, ProductType type)
    {
        // ProductType1 keeps its panel at a count of 0, where any other type loses its own.
        _productLoadPanels[type].SetActiveOptimize(count > 0 || type == ProductType.ProductType1);
        // Set for a hidden panel too, so it never keeps an old count.
        _productLoadPanels[type].SetCount(count);
    }

    public void SetGrayScaled(ProductType type, bool state) => _productLoadPanels[type].SetIconGrayScale(state);

    public void SetBoostersVisible(bool visible) => _boostersPanel.SetActiveOptimize(visible);

    public void SetManagerOrderBlockVisible(bool visible) => _managerOrderBlock.SetActiveOptimize(visible);

    /// <summary>The keeper and the wait for offers share a card.</summary>
    public void SetCharacterVisible(bool visible) => _noOffersCard.SetActiveOptimize(visible);

    public void SetQueue(IReadOnlyList<IOrder> queue)
    {
        EmptyQueueOrder.SetActiveOptimize(queue.Count == 0);
        // Runs over the places and not the orders. With one order waiting, place 0 gets it and
        // place 1 gets null, which clears what it showed before; with three, the third is not
        // drawn. The queue may be empty but not null.
        for (int i = 0; i < _queueOrders.Count; i++) _queueOrders[i].SetOrderValue(i < queue.Count ? queue[i] : null);
    }

    /// <summary>During the lesson about a full warehouse nothing can be done here but to take a sale.</summary>
    public void FullWarehouseTutorialStepActive(bool state)
    {
        // Each switch takes the opposite of the state, so false turns all six on again. How they
        // stood before is not remembered. A new action in this window needs its line here if the
        // lesson is to block it.
        NewOrders.SetRefreshOrdersButtonActive(!state);
        NewWorkshopOrder.SetAcceptOrderButtonActive(!state);
        CurrentSaleOrder.SetCancelOrderButtonActive(!state);
        ManagerOrderLocked.SetActiveButton(!state);
        ManagerOrderState.SetActiveToggle(!state);
        WaitWorkshopBuilding.SetActiveButton(!state);
    }

    /// <summary>The loaders of the order sleep, and a click can wake them.</summary>
    public void SetActiveIdleLoaderButton(bool value) => _idleLoaderButton.SetActiveOptimize(value);

    /// <summary>
    /// The same for the loaders of a workshop order, which have a button of their own.
    /// </summary>
    public void SetActiveIdleLoaderWorkshopButton(bool value) => _idleLoaderWorkshopButton.SetActiveOptimize(value);

    public void SetIdleLoaderButtonCallback(Action callback) => _idleLoaderButton.Clicked.Add(callback);

    public void SetIdleLoaderWorkshopButtonCallback(Action callback) => _idleLoaderWorkshopButton.Clicked.Add(callback);
}
