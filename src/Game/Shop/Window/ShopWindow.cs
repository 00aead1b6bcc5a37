using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The one window in which the player sees and takes offers.</summary>
[Window]
public sealed partial class ShopWindow : PanelBase
{
    public override bool KeepsMoneyInSight => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void Activate(ShopTabSwitcherType tab)
    {
        Activate();
        _switches.Chosen = (int)tab;
    }

    /// <summary>Something as wide as the shop, at the top of a tab and below those added before.</summary>
    public T AddBanner<T>(ShopTabSwitcherType tab = ShopTabSwitcherType.FactoryOffers) where T : Component, ILayout, new()
    {
        var banner = _pages[(int)tab].Add<T>();
        banner.Object.SiblingIndex = _bannerCounts[(int)tab]++;
        return banner;
    }
}
