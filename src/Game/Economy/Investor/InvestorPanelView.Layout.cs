using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class InvestorPanelView : ILayout
{
    private const float Edge = 44;

    [SceneData] private TextLabel _offerText = null!, _counterText = null!;
    [SceneData] private CheckboxCounter _checkboxes = null!;
    [SceneData] private RewardAdButton _acceptButton = null!;
    [SceneData] private Button _rejectButton = null!;

    public void Build(Area area)
    {
        var frame = area.Window("head.investor", 960, 1270, 64, ribbon: 560).At(60, 300);
        frame.CloseButton.Object.SetActive(false);
        var content = frame.Content;
        var stage = content.Plate("window/stage").Across(0, 0, 0);
        stage.Plate("rays/stage").Across(0, 0, 0).Get<Image>()!.Colour = Colour.Hex("FFF2BE", .75f);
        content.Plate("window/lower").Across(0, 438, 0);
        content.Icon("people/investor", 330).At(0, 24, from: Corner.Top);
        var offer = content.Row(14).At(0, 322, height: 132, from: Corner.Top);
        offer.RaisedIcon("currency/soft", 124);
        _offerText = offer.Number();
        content.Description("description.VIP.investor", 36, TextAlign.Middle).Across(Edge, 476, Edge, 100);

        _checkboxes = content.Add<CheckboxCounter>().Across(Edge, 600, Edge, 100);
        _counterText = content.Description(size: 30, align: TextAlign.Middle).Across(Edge, 712, Edge, 76);
        _acceptButton = content.RewardAd("get.investor", ButtonSize.Large, 56).Across(Edge, 826, Edge);
        _rejectButton = content.Button("later.investor", Tint.White).Across(Edge + 140, 984, Edge + 140);
    }
}
