/*
 * Lays out the park offer's dialog: a stage with the trade post and its manager, then the message,
 * the prizes and the buy button. Build creates the row and the button that Show fills, so it must
 * run first.
 */
namespace Velmora.Game;

public sealed partial class ParkCampaignOfferWindow : ILayout
{
    private RewardRow _rewards = null!;
    private RealMoneyButton _buyButton = null!;

    public void Build(Area area)
    {
        var content = area.Dialog("park.action.head").Content;
        var stage = content.Stage(Backdrop.Teal, 620);
        stage.Prop("reward/tree", -320, 90, 220);
        stage.Hero(BlueprintLooks.Of(ParkCampaignFamily.BlueprintId).Model);
        stage.Prop(ManagerIds.FaceOf(ParkCampaignFamily.ManagerId), 310, 150, 260);
        stage.Deal("park.action.once");

        var body = content.Body(edge: Gap.Wide);
        body.Message("park.action.desc");
        _rewards = body.Rewards(tileWidth: 224);
        _buyButton = body.Price<RealMoneyButton>(ButtonSize.Main).Named("buy");
    }
}
