namespace Velmora.Game;

public sealed partial class ShopWindow : ILayout
{
    public void Build(Area area)
    {
        var frame = area.FullWindow("shop.hud");
        _switches = frame.AddTabs(("offer/event", ""), ("menu/park", ""), ("reward/lootbox", ""), ("currency/hard", ""), ("reward/tree", ""));
        var offers = _switches.Page((int)ShopTabSwitcherType.FactoryOffers).List(35, new(24, 24, 29, 34));
        _reinforcementCampaignOffer = offers.Add<ReinforcementCampaignOffer>().Sized(height: 352);
        _hardContent = AddSection(offers, "head.hard.shop", Tint.Blue);
        _defaultLootboxes = AddSection(offers, "head.lootboxes.shop", Tint.Pink);
        _skipTimeContent = AddSection(offers, "head.skiptime.shop", Tint.Yellow);
        _reinforcementCampaignOffer.Object.SetActive(false);
        foreach (var tab in Enum.GetValues<ShopTabSwitcherType>())
        {
            var page = _switches.Page((int)tab);
            page.SayWhileEmpty(tab == ShopTabSwitcherType.FactoryOffers ? offers : page.Box("offers"), "menu/shop", "empty.shop");
        }
    }

    /// <summary>Hidden until it has an offer.</summary>
    private static Area AddSection(Area offers, string name, Tint tint)
    {
        var section = offers.Section(name, tint, 3, ShopOfferPanel.Width, ShopOfferPanel.Height, gap: 20);
        section.Object.Parent!.SetActive(false);
        return section;
    }
}
