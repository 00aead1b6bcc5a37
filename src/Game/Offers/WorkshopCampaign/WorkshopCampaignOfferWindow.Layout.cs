/*
 * Lays out the dialog, a stage with pictures and a countdown above the text, rewards and price,
 * and keeps the parts that Show fills in fields; Build therefore has to run before Show.
 */
namespace Velmora.Game;

public sealed partial class WorkshopCampaignOfferWindow : ILayout
{
    private Sign _express = null!;
    private RewardRow _rewards = null!;
    private RealMoneyButton _buyButton = null!;

    public void Build(Area area)
    {
        var content = area.Dialog("material.workshop.head").Content;
        var stage = content.Stage(Backdrop.Blue, 600);
        stage.Hero("offer/workshop");
        stage.Prop("material/wood", -300, 130, 220, -8);
        stage.Prop("material/bricks", 300, 130, 220, 8);
        // Kept because Show switches it on or off for each offer.
        _express = stage.Deal("material.workshop.express");
        CountDownIn(stage.Timer());

        var body = content.Body(edge: Gap.Wide);
        body.Message("material.workshop.desc");
        _rewards = body.Rewards(tileWidth: 160);
        _buyButton = body.Price<RealMoneyButton>(ButtonSize.Main).Named("buy");
    }
}
