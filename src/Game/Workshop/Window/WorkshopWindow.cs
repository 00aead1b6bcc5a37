/*
 * Gives the workshop's window its outward face: callers switch tabs, hook up callbacks and hand
 * over snapshots to draw. An order goes through one of four Show methods, which lets ShowOnly
 * reveal the fitting panel and then fills it. Blueprints take two steps, since AddBlueprintPanel
 * must have created the panel for an ID before ShowBlueprint can update it. The window decides
 * nothing about the orders themselves.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The tabs of the workshop's window, from left to right.</summary>
public enum WorkshopTabType
{
    /// <summary>
    /// The values double as tab indices in the casts below and in Build, so a new or moved member
    /// needs the same change in the list of tabs there.
    /// </summary>
    OrdersTab,
    BlueprintsTab,
    ManagersTab,
}

/// <summary>The finished workshop: its stock and orders, its blueprints and its managers.</summary>
[Window]
public sealed partial class WorkshopWindow : PanelBase
{
    private readonly Dictionary<string, WorkshopBlueprintPanel> _panels = [];
    private readonly List<(ProductType Type, TextLabel Count, TextLabel Capacity)> _stock = [];
    private TabBar _tabs = null!;
    private Area _blueprintsList = null!, _emptyCurrentOrderPanel = null!;
    private Button _hireMoreButton = null!;

    public override bool KeepsMoneyInSight => true;

    public WorkshopTabType ActiveTab => (WorkshopTabType)_tabs.Chosen;

    public WorkshopNewOrdersPanel NewOrdersPanel { get; private set; } = null!;

    public WorkshopCurrentOrderPanel CurrentOrderPanel { get; private set; } = null!;

    public OrderOutcomePanel CompletedOrderPanel { get; private set; } = null!;

    public OrderOutcomePanel TimeUpPanel { get; private set; } = null!;

    public TransportWindowManagerPanel StorageMangerPanel { get; private set; } = null!;

    public VipClubOfferBanner VipClubOfferBanner { get; private set; } = null!;

    public ManagersWindowTab WorkshopManagersTab { get; private set; } = null!;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void ToggleTabs(WorkshopTabType type) => _tabs.Chosen = (int)type;

    public void SetOnTabToggled(Action callback) => _tabs.Changed.Add(_ => callback());

    public void SetSticker(WorkshopTabType tab, bool visible) => _tabs.SetBadge((int)tab, visible ? "!" : "");

    public void SetOnHireMoreButtonCallback(Action callback) => _hireMoreButton.Clicked.Add(callback);

    // ---------- orders ----------

    public void ShowStock(MaterialAmounts stock, MaterialAmounts capacity)
    {
        // Goes by the rows that the layout has made, so an amount without a row is not shown.
        // Stock 30 with capacity 100 reads "30" and "/ 100".
        foreach (var (type, count, room) in _stock)
        {
            count.Text = $"{stock[type]}";
            room.Text = $"/ {capacity[type]}";
        }
    }

    /// <inheritdoc cref="WorkshopNewOrdersPanel.SetOrdersList"/>
    public void ShowOffers(IReadOnlyList<OfferStatus> offers, bool isNewSet) => ShowOnly(NewOrdersPanel).SetOrdersList(offers, isNewSet);

    public void ShowCurrent(CurrentOrderStatus order) => ShowOnly(CurrentOrderPanel).Show(order);

    public void ShowCompleted(OrderHeadline order) => ShowOnly(CompletedOrderPanel).Show(order);

    public void ShowTimeUp(OrderHeadline order) => ShowOnly(TimeUpPanel).Show(order);

    // ---------- blueprints ----------

    public WorkshopBlueprintPanel AddBlueprintPanel(string id) => _panels[id] = _blueprintsList.Add<WorkshopBlueprintPanel>().Named(id);

    /// <summary>
    /// The indexer throws for an ID that has had no AddBlueprintPanel call.
    /// </summary>
    public void ShowBlueprint(BlueprintStatus status) => _panels[status.Blueprint.ID].SetInfo(status);

    /// <summary>Turns to the blueprints, and scrolls to one of them.</summary>
    public void SmoothFocusOn(string id)
    {
        const float Speed = 1, Delay = .1f;
        ToggleTabs(WorkshopTabType.BlueprintsTab);
        // The tab changes in any case, but the scrolling needs an active window and a known ID.
        // With an unknown one the player just lands on the blueprints.
        if (Activated && _panels.TryGetValue(id, out var panel))
            Run(_blueprintsList.Object.Parent!.Get<ScrollView>()!.FocusOnItemCoroutine(panel.Rect, Speed, Delay));
    }

    private T ShowOnly<T>(T panel) where T : Component
    {
        // The chosen panel is switched on before it is returned, so the caller fills a panel that
        // is already active. A new order panel must join this array, or it would stay visible
        // beside the others.
        foreach (var other in (Component[])[NewOrdersPanel, CurrentOrderPanel, CompletedOrderPanel, TimeUpPanel])
            other.SetActiveOptimize(other == panel);
        // While offers are shown no order is being worked on, so the idle card belongs to that
        // state alone.
        _emptyCurrentOrderPanel.SetActiveOptimize(panel == NewOrdersPanel);
        return panel;
    }
}
