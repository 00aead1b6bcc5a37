/*
 * Lays out the investor's window: the sum on a stage, a card with text, the buttons to accept and
 * refuse, and the club's banner below the frame. Build fills the fields that the other methods of
 * the class write to, so it has to run before them.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class InvestorPanelView : ILayout
{
    [SceneData] private TextLabel _offerText = null!, _description = null!, _counterText = null!;
    [SceneData] private Area _checkboxPanel = null!;
    [SceneData] private CheckboxCounter _checkboxes = null!;

    public void Build(Area area)
    {
        var frame = area.Dialog("head.investor").WithoutCloseButton();
        _offerText = frame.Content.MoneyStage("stage/investor");
        var body = frame.Content.Body(edge: Gap.Wide);

        var card = body.CardColumn();
        _description = card.Message("description.VIP.investor");
        // Shares the card with the message above; SetAdCounterActiveState shows one and hides the
        // other.
        _checkboxPanel = card.Column().Named("bonus");
        _checkboxes = _checkboxPanel.Add<CheckboxCounter>().FitHeight();
        _counterText = _checkboxPanel.Heading(size: TextSize.Medium, align: TextAlign.Middle);

        AcceptButton = body.RewardAd("get.investor", ButtonSize.Main);
        RejectButton = body.Centred().Button("later.investor", Tint.White).Sized(520);
        Banner = frame.AddBelow(VipClubOfferBanner.Height).Add<VipClubOfferBanner>();
    }
}
