namespace Velmora.Game;

public sealed partial class BuyManagerUpgradeResourcesOfferWindow : ILayout
{
    public void Build(Area area)
    {
        var content = area.Dialog("head.missing.managers").Content;
        _face = content.Stage(Backdrop.Teal, 380).Person("menu/managers");
        var body = content.Body(edge: Gap.Wide);
        _use = body.Message();
        _missing = body.Rewards(240);
        _buyButton = body.Price<HardMoneyButton>(ButtonSize.Main).Named("buy");
    }
}
