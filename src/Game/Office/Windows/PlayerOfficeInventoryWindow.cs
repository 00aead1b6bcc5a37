/*
 * Shows an InventoryListing on the sheet: equipped modules in the slots, and the cells of the
 * chosen tab in the inherited grid. Show is the one way in for data and redraws slots, badges,
 * buttons and grid together. In the other direction, clicks leave through listeners and callbacks,
 * and nothing here changes the listing. A new tab or sorting order therefore appears in the cells
 * only with the next Show. The sorting list and the explanation lie over the sheet and are closed
 * together by ClosePopups.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The sheet below the office: what stands in its slots, and the player's modules, recipes and pets.</summary>
[Window]
public sealed partial class PlayerOfficeInventoryWindow : PlayerOfficeInventoryScrollWindow
{
    /// <summary>A young office has few things: empty cells fill the sheet.</summary>
    private const int LeastCells = 20;

    private TabBar _tabs = null!;
    private PlayerOfficeItemView[] _slotViews = [];
    private Button _filterButton = null!, _sortOrderButton = null!, _getMoreButton = null!, _infoButton = null!, _infoPopup = null!;
    private Area _sortOrderDropdown = null!;

    /// <summary>By their orders.</summary>
    private Button[] _sortOrderButtons = [];

    public PlayerOfficeInventoryWindow() => (UseDarkBackground, IsFullScreenWindow) = (false, false);

    public override bool KeepsMoneyInSight => true;

    public PlayerOfficeInventoryWindowTab CurrentTab
    {
        // The tab bar holds the state; the enum value is the index of the tab.
        get => (PlayerOfficeInventoryWindowTab)_tabs.Chosen;
        set => _tabs.Chosen = (int)value;
    }

    public Listeners<int> TabSelected => _tabs.Changed;

    /// <summary>Hears the module in a slot that was clicked.</summary>
    public Listeners<PlayerOfficeModuleItem> SlotTapped { get; } = new();

    public Listeners<PlayerOfficeInventorySortingOrder> SortingOrderSelected { get; } = new();

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        _tabs.Changed.Add(_ => ScrollToTop());
        _infoButton.Clicked.Add(() => _infoPopup.Object.SetActive(true));
        _infoPopup.Clicked.Add(() => _infoPopup.Hidden());
        _sortOrderButton.Clicked.Add(() => _sortOrderDropdown.Object.SetActive(!_sortOrderDropdown.Object.ActiveSelf));
        ItemTapped.Add(_ => ClosePopups());
        SetOnOpenCallBack(ScrollToTop);

        // Each pass has its own order variable, so each handler raises the order of its own
        // button. The list stays open until ClosePopups runs, as it does in Show.
        foreach (var (order, button) in _sortOrderButtons.Index())
            button.Clicked.Add(() => SortingOrderSelected.Raise((PlayerOfficeInventorySortingOrder)order));
        foreach (var slot in _slotViews) slot.AsButton().Clicked.Add(() => TapSlot(slot));
    }

    /// <summary>
    /// The delegates are joined and run from left to right: the popups are closed before the
    /// callback starts.
    /// </summary>
    public void AddFilterButtonCallback(Action callback) => _filterButton.Clicked.Add(ClosePopups + callback);

    /// <summary>The button is hidden until then.</summary>
    public void AddGetMoreButtonCallback(Action callback)
    {
        _getMoreButton.Clicked.Add(callback);
        _getMoreButton.Object.SetActive(true);
    }

    /// <summary>
    /// Reads CurrentTab, so a tab has to be chosen before the call for its cells to appear.
    /// </summary>
    public void Show(InventoryListing listing)
    {
        ClosePopups();
        foreach (var tab in Enum.GetValues<PlayerOfficeInventoryWindowTab>()) _tabs.SetBadge((int)tab, listing.CallsForAttention(tab) ? "!" : "");
        // A slot with nothing in it shows its own icon in grey. That cell has no Item, which is
        // how TapSlot knows it as empty.
        foreach (var slot in OfficeSlots.All)
            _slotViews[slot.Index()].Show(listing.Office.EquippedIn(slot) is { } module ? OfficeCell.Of(module) : OfficeCell.Missing(slot.Icon()));

        // Filtering and sorting are offered on the modules tab only.
        bool showsModules = CurrentTab == PlayerOfficeInventoryWindowTab.Modules;
        _filterButton.Object.SetActive(showsModules);
        _sortOrderButton.Object.SetActive(showsModules);
        _sortOrderButton.Say(NameOf(listing.SortingOrder));
        foreach (var (order, button) in _sortOrderButtons.Index()) button.Look.Tint = order == (int)listing.SortingOrder ? Tint.Yellow : Tint.White;

        // The grid rounds up to full rows of five and has at least 20 cells: 7 things give 20
        // cells, 23 give 25.
        ShowCells([.. listing.CellsOf(CurrentTab)], LeastCells);
    }

    /// <summary>What lies open on the sheet goes first.</summary>
    public override void ProcessBackButtonPressed()
    {
        // The first press only closes what lies open; the next one reaches the base window.
        if (_sortOrderDropdown.Object.ActiveSelf || _infoPopup.Object.ActiveSelf) ClosePopups();
        else base.ProcessBackButtonPressed();
    }

    private static Phrase NameOf(PlayerOfficeInventorySortingOrder order) => $"sort.{order}.office";

    private void TapSlot(PlayerOfficeItemView slot)
    {
        ClosePopups();
        // A click on an empty slot closes the popups and raises nothing, as its Item is null.
        if (slot.Item is PlayerOfficeModuleItem module) SlotTapped.Raise(module);
    }

    private void ClosePopups()
    {
        _sortOrderDropdown.Hidden();
        _infoPopup.Hidden();
    }
}
