/*
 * Builds the controls that Show later fills: a stage with two manager cards and a timer, and below
 * it the gifts and the buy button. Build has to run before Show, which walks through _managers and
 * finds nothing to fill while it is empty.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ReinforcementCampaignOfferWindow : ILayout
{
    private const float CardWidth = 360, CardHeight = 436;

    private StageBand _stage = null!;
    private (PortraitCard Card, TextLabel Count)[] _managers = [];
    private RewardRow _gifts = null!;
    private RealMoneyButton _buyButton = null!;

    public void Build(Area area)
    {
        var content = area.Dialog("Reinforcement.Campaign.head").Content;
        _stage = content.Stage(Backdrop.Gold, 730);
        // AddManager places its controls on _stage, so the stage has to exist by now.
        _managers = [AddManager(side: -1), AddManager(side: 1)];
        _stage.Deal("Reinforcement.Campaign.deal");
        CountDownIn(_stage.Timer());

        var body = content.Body(edge: Gap.Wide);
        body.Message("Reinforcement.Campaign.desc");
        _gifts = body.Rewards(tileWidth: 290);
        _buyButton = body.Price<RealMoneyButton>(ButtonSize.Main).Named("buy");
    }

    private (PortraitCard Card, TextLabel Count) AddManager(int side)
    {
        var card = _stage.Area.Portrait(Rarity.Rare, "menu/managers", default, default, CardWidth, CardHeight);
        // The side mirrors both place and turn: -1 gives -186 and -7, 1 gives 186 and 7.
        card.At(side * 186, 124, from: Corner.Top).Turned(side * 7);
        card.Name.Size = TextSize.Headline;
        card.Name.Across(Gap.Large, 36, Gap.Large, 76, Corner.Bottom);
        // The count is put on the stage and not on the card, so Show has to hide it separately.
        return (card, _stage.Label(size: TextSize.Huge, within: _stage.Area).At(side * 160, 566, 280, 112, Corner.Top));
    }
}
