using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class WelcomeDialogView : ILayout
{
    private const float Edge = 44;
    private const string VipClub = "banner/violet", TicketsClub = "banner/blue";

    [SceneData] private TextLabel _amountText = null!, _absenceText = null!, _managerHiredText = null!;
    [SceneData] private TextLocalizationComponent _timeLimitText = null!;
    [SceneData] private Bar _timeBar = null!;
    [SceneData] private Button _acceptButton = null!, _hireButton = null!, _realMoneyHireButton = null!, _vipClubButton = null!;
    [SceneData] private RewardAdButton _x2Button = null!;
    [SceneData] private HardMoneyButton _x3Button = null!, _vipX3Button = null!;
    [SceneData] private Sign _vipSaleSticker = null!, _vipSaleTimerText = null!;

    public void Build(Area area)
    {
        var content = area.Window("head.back.window", 960, 1270, 64, ribbon: 640).At(60, 290).Content;
        AddStage(content);
        _absenceText = content.Heading(align: TextAlign.Middle).Across(Edge, 474, Edge, 43);
        _timeBar = content.Bar(tint: Tint.Yellow, height: 60, textSize: 34).Across(Edge, 539, Edge);
        var more = content.Box("more").AsRow(24).Across(Edge, 636, Edge, 132);
        _x2Button = more.RewardAd("get2.back.window", ButtonSize.Large).Fill();
        _x3Button = more.Price<HardMoneyButton>(ButtonSize.Large, iconSize: 72).Sized(454);
        _vipX3Button = more.Price<HardMoneyButton>(ButtonSize.Large, iconSize: 72).Fill();
        _vipX3Button.Object.SetActive(false);
        _acceptButton = content.Button("collect.back.window", size: ButtonSize.Large, textSize: 56).Across(Edge, 796, Edge);
        AddManager(content.Card().Across(Edge, 964, Edge, 142));
        AddVipClub(area);
    }

    /// <summary>Those who have worked, under a shower of coins, and what they have earned.</summary>
    private void AddStage(Area content)
    {
        var stage = content.Plate("window/stage").Across(0, 0, 0);
        stage.Plate("rays/stage").Across(0, 0, 0).Get<Image>()!.Colour = Colour.Hex("FFF2BE", .75f);
        foreach (var (x, y, size, turn) in new (float, float, float, float)[] { (-394, -123, 84, -12), (-297, -176, 58, 10), (255, -170, 62, -8), (370, -111, 80, 14) })
            stage.RaisedIcon("currency/soft", size).At(x, y, from: Corner.Middle).Turned(turn);
        content.Plate("window/lower").Across(0, 438, 0);
        content.Plate("stage/welcome").At(0, 23, from: Corner.Top);
        var amount = content.Row(14).At(0, 322, height: 132, from: Corner.Top);
        amount.RaisedIcon("currency/soft", 124);
        _amountText = amount.Number();
        _amountText.Object.Name = "amount";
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
    }

    private void AddVipClub(Area area)
    {
        _vipClubButton = area.PlateButton(VipClub, out var banner).At(82, 1590, 916, 140);
        banner.Icon("offer/vip", 118).At(26, -4);
        banner.Text("button/violet", "vip.back.window", 46, TextAlign.Left).At(166, 18, 400, 52);
        banner.Text("tag", "description.vip.back.window", 29, TextAlign.Left).At(166, 76, 460, 34);
        _vipSaleTimerText = banner.Timer("", Tint.Violet).At(34, 36, from: Corner.TopRight);
        _vipSaleSticker = banner.Sticker("sale.vip.back.window", textSize: 35).At(22, -26, from: Corner.TopRight).Turned(4);
        _vipSaleSticker.Object.SetActive(false);
    }
}
