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
    private Button _chestButton = null!;
    private Sign _chestBadge = null!;
    private Area _sortOrderDropdown = null!;
    private TextLabel _tabHint = null!;
    private Sign _hiddenCount = null!;
    private TooltipButton _filterHint = null!;

    /// <summary>By their orders.</summary>
    private Button[] _sortOrderButtons = [];

    public PlayerOfficeInventoryWindow() => (UseDarkBackground, IsFullScreenWindow) = (false, false);

    public override bool KeepsMoneyInSight => true;

    public PlayerOfficeInventoryWindowTab CurrentTab
    {
        get => (PlayerOfficeInventoryWindowTab)_tabs.Chosen;
        set => _tabs.Chosen = (int)value;
    }

    /// <summary>What lies over the sheet for a while. One that reaches over the tabs would leave only slivers of them.</summary>
    public UiRect? Cover { private get; set; }

    public Listeners<int> TabSelected => _tabs.Changed;

    /// <summary>Hears the module in a slot that was clicked.</summary>
    public Listeners<PlayerOfficeModuleItem> SlotTapped { get; } = new();

    public Listeners<PlayerOfficeItemSlotType> EmptySlotTapped { get; } = new();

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

        foreach (var (order, button) in _sortOrderButtons.Index())
            button.Clicked.Add(() => SortingOrderSelected.Raise((PlayerOfficeInventorySortingOrder)order));
        foreach (var slot in OfficeSlots.All) _slotViews[slot.Index()].AsButton().Clicked.Add(() => TapSlot(slot));
    }

    public void AddFilterButtonCallback(Action callback) => _filterButton.Clicked.Add(ClosePopups + callback);

    /// <summary>The button shows once somebody has more to offer.</summary>
    public void AddGetMoreButtonCallback(Action callback)
    {
        _getMoreButton.Clicked.Add(callback);
        _getMoreButton.Object.SetActive(!_chestButton.Object.ActiveSelf);
    }

    public void AddChestButtonCallback(Action callback) => _chestButton.Clicked.Add(callback);

    /// <summary>The chest brings items for nothing: while a game waits there, the way to more items leads to it.</summary>
    /// <param name="waiting">The number of tickets, or "!"; empty when nothing waits.</param>
    public void ShowWaitingChest(string waiting)
    {
        _chestBadge.Text = waiting;
        _chestButton.Object.SetActive(waiting.Length > 0);
        _getMoreButton.Object.SetActive(waiting.Length == 0);
    }

    public void Show(InventoryListing listing)
    {
        ClosePopups();
        foreach (var tab in Enum.GetValues<PlayerOfficeInventoryWindowTab>()) _tabs.SetBadge((int)tab, listing.CallsForAttention(tab) ? "!" : "");
        foreach (var slot in OfficeSlots.All) _slotViews[slot.Index()].Show(listing.CellOf(slot));

        bool showsModules = CurrentTab == PlayerOfficeInventoryWindowTab.Modules;
        _filterButton.Object.SetActive(showsModules);
        ShowFilter(listing.HiddenCount);
        _sortOrderButton.Object.SetActive(showsModules);
        _sortOrderButton.Say(NameOf(listing.SortingOrder));
        _tabHint.Say(CurrentTab switch
        {
            PlayerOfficeInventoryWindowTab.Craft => "info.craft.office",
            PlayerOfficeInventoryWindowTab.Pets => listing.Office.Pets.Any(static pet => pet.IsUnlocked) ? "hint.pets.office" : "info.pets.office",
            _ => default(Phrase),
        });
        foreach (var (order, button) in _sortOrderButtons.Index()) button.Look.Tint = order == (int)listing.SortingOrder ? Tint.Yellow : Tint.White;

        ShowCells([.. listing.CellsOf(CurrentTab)], LeastCells);
    }

    /// <summary>What lies open on the sheet goes first.</summary>
    public override void ProcessBackButtonPressed()
    {
        if (_sortOrderDropdown.Object.ActiveSelf || _infoPopup.Object.ActiveSelf) ClosePopups();
        else base.ProcessBackButtonPressed();
    }

    protected override void OnLate() => _tabs.Object.SetActive(
        Cover is not { Object.ActiveInScene: true } cover || cover.ToScreen(cover.High).Y <= _tabs.Rect.ToScreen(_tabs.Rect.Low).Y);

    private void ShowFilter(int hidden)
    {
        _filterButton.Look.Tint = hidden > 0 ? Tint.Yellow : Tint.White;
        _hiddenCount.Text = hidden > 0 ? $"−{hidden}" : "";
        _filterHint.Say(hidden > 0 ? Phrase.Of("hidden.filter.office", hidden) : "head.filter.office");
    }

    private static Phrase NameOf(PlayerOfficeInventorySortingOrder order) => $"sort.{order}.office";

    private void TapSlot(PlayerOfficeItemSlotType slot)
    {
        ClosePopups();
        if (_slotViews[slot.Index()].Item is PlayerOfficeModuleItem module) SlotTapped.Raise(module);
        else EmptySlotTapped.Raise(slot);
    }

    private void ClosePopups()
    {
        _sortOrderDropdown.Hidden();
        _infoPopup.Hidden();
    }
}
