using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class WelcomeDialogView : ILayout
{
    private const float Edge = 44;

    [SceneData] private TextLabel _amountText = null!, _absenceText = null!, _managerHiredText = null!;
    [SceneData] private TextLocalizationComponent _timeLimitText = null!;
    [SceneData] private Bar _timeBar = null!;
    [SceneData] private Button _acceptButton = null!, _hireButton = null!, _realMoneyHireButton = null!;
    [SceneData] private RewardAdButton _x2Button = null!;
    [SceneData] private HardMoneyButton _x3Button = null!, _vipX3Button = null!;
    [SceneData] private Image _managerLock = null!;
    [SceneData] private VipClubOfferBanner _vipClub = null!;

    public void Build(Area area)
    {
        var content = area.Window("head.back.window", 960, 1270, 64, ribbon: 640).At(60, 290).Content;
        _amountText = content.MoneyStage("stage/welcome");
        _absenceText = content.Heading(align: TextAlign.Middle).Across(Edge, 474, Edge, 43);
        _timeBar = content.Bar(tint: Tint.Yellow, height: 60, textSize: 34).Across(Edge, 539, Edge);
        var more = content.Box("more").AsRow(24).Across(Edge, 636, Edge, 132);
        _x2Button = more.RewardAd("get2.back.window", ButtonSize.Large).Fill();
        _x3Button = more.Price<HardMoneyButton>(ButtonSize.Large, iconSize: 72).Sized(454);
        _vipX3Button = more.Price<HardMoneyButton>(ButtonSize.Large, iconSize: 72).Fill();
        _vipX3Button.Object.SetActive(false);
        _acceptButton = content.Button("collect.back.window", size: ButtonSize.Large, textSize: 56).Across(Edge, 796, Edge);
        AddManager(content.Card().Across(Edge, 964, Edge, 142));
        _vipClub = area.Add<VipClubOfferBanner>().At(82, 1590);
    }

    private void AddManager(Area card)
    {
        card.Plate("tile/blue").At(14, 13, 116, 116).Icon("person/clerk", 104).At(0, 12, from: Corner.Top);
        card.Heading("manager.back.window").At(152, 26, 420, 43);
        _timeLimitText = card.Description().At(152, 75, 420, 36).Object.Add(new TextLocalizationComponent());
        _hireButton = card.Button("hire.back.window", Tint.Pink, textSize: 42).At(20, 16, 210, from: Corner.TopRight);
        _realMoneyHireButton = card.Button("", textSize: 42).At(20, 16, 210, from: Corner.TopRight);
        _managerHiredText = card.Heading(align: TextAlign.Right).At(28, 0, 250, 60, Corner.Right);
        _managerHiredText.PictureSize = 1.4f;
        _managerLock = card.Icon("sign/lock", 84).At(40, 0, from: Corner.Right);
    }
}
