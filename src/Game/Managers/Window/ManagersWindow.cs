using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The tabs of the managers' window, from left to right.</summary>
public enum ManagersTab
{
    Common,
    Sales,
    Park,
    Legendary,
    Trees,
}

/// <summary>Shows every manager card of the city, sorted into tabs.</summary>
[Window]
public sealed partial class ManagersWindow : PanelBase
{
    private TabBar _switches = null!;
    private ManagersWindowTab[] _tabs = null!;
    private Area _foot = null!;
    private Sign _managerPoints = null!;
    private Button _hireMoreButton = null!;

    public override bool KeepsMoneyInSight => true;

    /// <summary>The ids of all who are shown on the active tab.</summary>
    public string[] Cards => ActiveTab == ManagersTab.Trees ? TreesTab.Cards : this[ActiveTab].Cards;

    public ManagersTab ActiveTab => (ManagersTab)_switches.Chosen;

    public ManagerWindowTreesTab TreesTab { get; private set; } = null!;

    /// <summary>Any but that of the trees.</summary>
    public ManagersWindowTab this[ManagersTab tab] => _tabs[(int)tab];

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        _switches.Changed.Add(_ => _foot.Object.SetActive(ActiveTab != ManagersTab.Legendary));
        Rehearse(Refresh);
    }

    /// <summary>A city without managers of some kind hides their tab when the window opens.</summary>
    public void Fill(IReadOnlyList<IManager> managers)
    {
        IManager[] common = [.. managers.Where(static manager => !ManagerIds.IsOfWorkshop(manager.ID))];
        var kinds = common.OfType<IManufacturerManager>().GroupBy(static manager => ManagerIds.FirstPartOf(manager.ID)[..^1].ToLowerInvariant());
        foreach (var kind in kinds)
            this[ManagersTab.Common].CreateBlock($"head.{kind.Key}.managers", Tint.Blue, kind);
        this[ManagersTab.Common].CreateBlock("head.transportations.managers", Tint.Blue, common.OfType<ITransportationManager>());
        this[ManagersTab.Common].CreateBlock("head.storage.managers", Tint.Blue, common.OfType<IStorageManager>());
        this[ManagersTab.Sales].CreateBlock("head.sales.managers", Tint.Pink, managers.OfType<ISalesManager>());
        this[ManagersTab.Legendary].CreateBlock("head.legendary.managers", Tint.Yellow, managers.OfType<IVipManager>());
        this[ManagersTab.Park].CreateBlock("head.managers.park", Tint.Pink, managers.OfType<IParkManager>());
        this[ManagersTab.Park].CreateWarningBlock("reward/blueprint", "condition.unlock.prints");
    }

    public void ActivateTab(ManagersTab tab)
    {
        _switches.Chosen = (int)tab;
        if (tab != ManagersTab.Trees) this[tab].ScrollToTop();
        Activate();
    }

    /// <summary>Opens at a manager, or as it was when no tab has them.</summary>
    public void ActivateTab(string managerId)
    {
        int tab = Array.FindIndex(_tabs, page => page.FindItem(managerId) is not null);
        ActivateTab(tab < 0 ? ActiveTab : (ManagersTab)tab);
        if (tab >= 0) _tabs[tab].ScrollTo(_tabs[tab].FindItem(managerId)!);
    }

    public void InitForTutorial()
    {
        _switches.Chosen = (int)ManagersTab.Common;
        this[ManagersTab.Common].ScrollToTop();
        Refresh();
    }

    public void Refresh()
    {
        foreach (var tab in _tabs) tab.Refresh();
    }

    public void SetActiveTabButton(ManagersTab tab, bool state) => _switches[(int)tab].Object.SetActive(state);

    public void SetStickerVisible(ManagersTab tab, bool state) => _switches.SetBadge((int)tab, state ? "!" : "");

    public void SetOnHireMoreButtonCallback(Action callback) => _hireMoreButton.Clicked.Add(callback);

    public void SetManagerPoints(int balance)
    {
        _managerPoints.Text = Utils.ShortBalance(balance);
        Refresh();
    }
}
