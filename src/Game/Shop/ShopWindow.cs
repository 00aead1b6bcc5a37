namespace Velmora.Game;

/// <summary>The one window in which the player sees and takes offers.</summary>
[Window]
public sealed partial class ShopWindow : PanelBase
{
    private TabBar _switches = null!;
    private ReinforcementCampaignOffer _reinforcementCampaignOffer = null!;
    private Area _hardContent = null!, _defaultLootboxes = null!, _skipTimeContent = null!;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void SetReinforcementCampaignOffer(CampaignOffer offer)
    {
        _reinforcementCampaignOffer.Object.SetActive(true);
        _reinforcementCampaignOffer.Show(offer);
    }

    public ShopOfferPanel AddHardOffer(ShopOffer offer) => Add(_hardContent, offer);

    public ShopOfferPanel AddLootboxOffer(ShopOffer offer) => Add(_defaultLootboxes, offer);

    public ShopOfferPanel AddSkipTimeOffer(ShopOffer offer) => Add(_skipTimeContent, offer);

    /// <summary>Calls for attention on a tab.</summary>
    public void SetSwitchButtonSticker(ShopTabSwitcherType tab, string text) => _switches.SetBadge((int)tab, text);

    private static ShopOfferPanel Add(Area section, ShopOffer offer)
    {
        section.Object.Parent!.SetActive(true);
        var panel = section.Add<ShopOfferPanel>();
        panel.Show(offer);
        return panel;
    }
}
