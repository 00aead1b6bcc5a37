using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The one window in which the player sees and takes offers. The families of offers put their cards into it.</summary>
[Window]
public sealed partial class ShopWindow : PanelBase
{
    private int _shownTab;
    private Routine? _slide;
    private LootboxOffer[] _sought = [];

    public override bool KeepsMoneyInSight => true;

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
        SetOnCloseCallBack(() => Mark([]));
    }

    /// <summary>Opened from another window, it leads back there.</summary>
    public void Activate(ShopTabSwitcherType tab)
    {
        var cameFrom = Activated ? null : ViewHolder.GetFarPanel;
        _switches.Chosen = (int)tab;
        Activate();
        if (cameFrom is not null) LeadBackTo(cameFrom);
    }

    /// <summary>Opens the window at the tab of a section or a card, and scrolls to it.</summary>
    public void SmoothScrollTo(UiRect target)
    {
        var page = target.Object.GetAbove<ScrollView>();
        int tab = Math.Max(0, Array.FindIndex(_tabs, tab => tab.Scroll == page));
        Activate((ShopTabSwitcherType)tab);
        if (!Activated) return;
        FollowCards();
        _tabs[tab].Scroll.FocusOnItem(target);
    }

    /// <summary>Opens at the first of these boxes, and marks all of them until the player leaves; at all boxes when there is none.</summary>
    /// <inheritdoc cref="LootboxOffer.Mark"/>
    public void Seek(LootboxOffer[] boxes, Phrase whose = default)
    {
        SmoothScrollTo(boxes.Length > 0 ? boxes[0].Rect : LootboxesContent);
        if (Activated) Mark(boxes, whose);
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

    protected override void OnEnable() => FollowCards();

    protected override void OnFrame() => FollowCards();

    protected override void OnDisable() => EndSlide();

    private void FollowCards()
    {
        foreach (var tab in _tabs) tab.FollowBanners();
        foreach (var section in _sections) section.FollowCards();
    }

    private void Mark(LootboxOffer[] boxes, Phrase whose = default)
    {
        foreach (var box in _sought) box.Mark(false);
        _sought = boxes;
        foreach (var box in _sought) box.Mark(true, whose);
    }

    private void OnTabChanged(int tab)
    {
        EndSlide();
        int side = Math.Sign(tab - _shownTab);
        _shownTab = tab;
        if (Activated) _slide = Run(_tabs[tab].SlideIn(side));
    }

    private void EndSlide()
    {
        Stop(_slide);
        _tabs[_shownTab].Shift(0);
    }
}
