using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The one window in which the player sees and takes offers. The families of offers put their cards into it.</summary>
[Window]
public sealed partial class ShopWindow : PanelBase
{
    private const float ScrollSpeed = 1.6f;

    private int _shownTab;
    private Routine? _slide, _scroll;
    private bool _isSliding;

    public override bool KeepsMoneyInSight => true;

    /// <summary>It is on its way to what it was asked to show.</summary>
    public bool IsScrolling { get; private set; }

    public UiRect HardContent => HardPacks.Content;

    public UiRect SkipTimeContent => SkipTimes.Content;

    public UiRect LootboxesContent => Boxes.Content;

    public UiRect OfficeLootboxesContent => OfficeBoxes.Content;

    public UiRect ManagerCoinsContent => ManagerCoins.Content;

    public UiRect ParkLootboxesContent => ParkBoxes.Content;

    public UiRect ParkSkipTimeContent => ParkSkipTimes.Content;

    public UiRect AdCouponsContent => Coupons.Section.Content;

    public UiRect DiceGameMovesContent => DicePacks.Content;

    public ShopTab this[ShopTabSwitcherType type] => _tabs[(int)type];

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        _switches.Changed.Add(OnTabChanged);
    }

    /// <summary>Opened from another window, it leads back there.</summary>
    public void Activate(ShopTabSwitcherType tab)
    {
        ComeToFront();
        var cameFrom = Activated ? null : ViewHolder.GetFarPanel;
        _switches.Chosen = (int)tab;
        Activate();
        if (Activated && cameFrom is not null) LeadBackTo(cameFrom);
    }

    /// <summary>Opens the window at the tab of a section or a card, and scrolls to it.</summary>
    public void SmoothScrollTo(UiRect target)
    {
        var page = target.Object.GetAbove<ScrollView>();
        int tab = Math.Max(0, Array.FindIndex(_tabs, tab => tab.Scroll == page));
        Activate((ShopTabSwitcherType)tab);
        if (!Activated) return;
        EndScroll();
        _scroll = Run(ScrollTo(_tabs[tab], target));
    }

    /// <summary>Something as wide as the shop, at the top of a tab and below those added before.</summary>
    public T AddBanner<T>(ShopTabSwitcherType tab = ShopTabSwitcherType.FactoryOffers) where T : Component, ILayout, new() =>
        this[tab].AddBanner<T>();

    /// <summary>The city of an event has no park.</summary>
    public void InitEventShop()
    {
        this[ShopTabSwitcherType.ParkOffers].Button.Hidden();
        this[ShopTabSwitcherType.Park].Button.Hidden();
    }

    public void SetAdSkipTicketsOfferVisible(bool visible) => Coupons.Section.IsWanted = visible;

    protected override void OnEnable() => OnFrame();

    protected override void OnFrame()
    {
        foreach (var section in _sections) section.FollowCards();
    }

    protected override void OnDisable()
    {
        EndSlide();
        EndScroll();
    }

    private void OnTabChanged(int tab)
    {
        EndSlide();
        EndScroll();
        int side = Math.Sign(tab - _shownTab);
        _shownTab = tab;
        if (Activated) _slide = Run(Slide(_tabs[tab], side));
    }

    private IEnumerator Slide(ShopTab tab, int side)
    {
        _isSliding = true;
        yield return tab.SlideIn(side);
        _isSliding = false;
    }

    private IEnumerator ScrollTo(ShopTab tab, UiRect target)
    {
        IsScrolling = tab.Scroll.Locked = true;
        do yield return null;
        while (_isSliding);
        yield return tab.Scroll.FocusOnItemCoroutine(target, ScrollSpeed);
        IsScrolling = tab.Scroll.Locked = false;
    }

    private void EndSlide()
    {
        Stop(_slide);
        _isSliding = false;
        _tabs[_shownTab].Shift(0);
    }

    private void EndScroll()
    {
        Stop(_scroll);
        IsScrolling = _tabs[_shownTab].Scroll.Locked = false;
    }
}
