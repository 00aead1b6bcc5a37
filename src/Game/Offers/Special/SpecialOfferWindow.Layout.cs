/*
 * Builds the controls that Show fills: a decorated stage with a timer, three rows for the payout
 * stages, the buy button and the struck-out price. Build has to run before Show, which writes to
 * these fields.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class SpecialOfferWindow : ILayout
{
    private (TextLabel When, RewardRow Rewards)[] _stages = [];
    private RealMoneyButton _buyButton = null!;
    private Sign _usualPrice = null!;

    public void Build(Area area)
    {
        var content = area.Dialog("specoffer.head").Content;
        var stage = content.Stage(Backdrop.Violet, 440);
        stage.Prop("reward/lootbox", -270, 60, 190, -12);
        stage.Prop("currency/hard", 240, 80, 150, 14);
        stage.Prop("currency/manager", 350, 120, 90);
        stage.Hero("offer/special");
        stage.Deal("specoffer.deal");
        CountDownIn(stage.Timer());

        var body = content.Body();
        // Show pairs these rows with the stages by position, so the first has to be the one that
        // is paid at once. A stage without a row would be dropped silently.
        _stages =
        [
            AddStage(body, "specoffer.tier1", Tint.Yellow), AddStage(body, "specoffer.tier2", Tint.White),
            AddStage(body, "specoffer.tier3", Tint.White),
        ];
        _buyButton = body.Price<RealMoneyButton>(ButtonSize.Main).Named("buy");
        var usual = body.Centred();
        usual.Description("specoffer.usual", TextSize.Medium);
        _usualPrice = usual.OldPrice();
    }

    private static (TextLabel When, RewardRow Rewards) AddStage(Area body, string heading, Tint tint)
    {
        var card = body.CardRow(tint, Gap.Small);
        var texts = card.Column(Gap.Tight).Fill();
        texts.Heading(heading, on: tint);
        // Text and rewards are still empty here; they are returned so that Show can set them.
        return (texts.Description(on: tint), card.Rewards(tileWidth: 156));
    }
}
