using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class InvestorPanelView : ILayout
{
    private const float Edge = 44;

    [SceneData] private TextLabel _offerText = null!, _description = null!, _counterText = null!;
    [SceneData] private Area _checkboxPanel = null!;
    [SceneData] private CheckboxCounter _checkboxes = null!;

    public void Build(Area area)
    {
        var frame = area.Window("head.investor", 960, 1150, 64, ribbon: 560).At(60, 350);
        frame.CloseButton.Object.SetActive(false);
        var content = frame.Content;
        _offerText = content.MoneyStage("stage/investor");

        var card = content.Card().Across(Edge, 482, Edge, 204);
        _description = card.Heading("description.VIP.investor", 40, TextAlign.Middle).Inset(36, 16, 36, 16);
        _description.Wrap = true;
        _checkboxPanel = card.Box("bonus").Inset();
        _checkboxes = _checkboxPanel.Add<CheckboxCounter>().Across(20, 22, 20, 100);
        _counterText = _checkboxPanel.Heading(size: 34, align: TextAlign.Middle).Across(20, 136, 20, 46);

        AcceptButton = content.RewardAd("get.investor", ButtonSize.Large, 56).Across(Edge, 726, Edge);
        RejectButton = content.Button("later.investor", Tint.White).Across(Edge + 140, 886, Edge + 140);
        Banner = area.Add<VipClubOfferBanner>().At(82, 1530);
    }
}
