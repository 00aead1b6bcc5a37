using Velmora.Engine;

namespace Velmora.Game;

public partial class WelcomeDialogView : ILayout
{
    [SceneData] private TextLabel _amountText = null!, _absenceText = null!, _managerHiredText = null!;
    [SceneData] private TextLabel _timeLimitText = null!;
    [SceneData] private Bar _timeBar = null!;
    [SceneData] private Button _acceptButton = null!, _hireButton = null!;
    [SceneData] private RealMoneyButton _realMoneyHireButton = null!;
    [SceneData] private RewardAdButton _x2Button = null!;
    [SceneData] private HardMoneyButton _x3Button = null!, _vipX3Button = null!;
    [SceneData] private VipClubOfferBanner _vipClub = null!;
    [SceneData] private Area _managerTile = null!;
    [SceneData] private TextLabel _managerName = null!;

    /// <summary>What differs from place to place: the pictures, and the keys of what is said of the manager.</summary>
    /// <param name="Window">How the keys of the words on the absence end.</param>
    /// <param name="Theme">Left out, that of the city.</param>
    protected sealed record Look(string Scene, string Coin, string Window, string ManagerHired, string ManagerOffered, Theme? Theme = null);

    protected virtual Look Looks =>
        new("stage/welcome", Money.CoinOf(Theme.Here.City), "back.window", "offline.manager.des2.popup", "offline.manager.short.des.popup");

    public void Build(Area area)
    {
        var frame = (Looks.Theme is { } theme ? area.In(theme) : area).Dialog("head.back.window");
        _amountText = frame.Content.MoneyStage(Looks.Scene, Looks.Coin);
        var body = frame.Content.Body(edge: Gap.Wide);
        _absenceText = body.Heading(align: TextAlign.Middle);
        _timeBar = body.Bar(tint: Tint.Yellow, height: 60, textSize: TextSize.Medium);
        var more = body.Row(Gap.Large).Named("more");
        _x2Button = more.RewardAd("get2.back.window", ButtonSize.Large).Fill();
        _x3Button = more.Price<HardMoneyButton>(ButtonSize.Large, iconSize: 72).Sized(454);
        _vipX3Button = more.Price<HardMoneyButton>(ButtonSize.Large, iconSize: 72).Fill().Hidden();
        _acceptButton = body.Button("collect.back.window", size: ButtonSize.Large, textSize: TextSize.Title).Named("accept");
        AddManager(body.CardRow());
        _vipClub = frame.AddBelow(VipClubOfferBanner.Height).Add<VipClubOfferBanner>();
    }

    private void AddManager(Area card)
    {
        const float ButtonWidth = 210;
        _managerTile = card.Tile("person/clerk", 112, Tint.Blue);
        var texts = card.Column(Gap.Tight).Fill();
        _managerName = texts.Heading("manager.back.window");
        _timeLimitText = texts.Description();
        _hireButton = card.Button("hire.back.window", Tint.Pink).Sized(ButtonWidth);
        _realMoneyHireButton = card.Price<RealMoneyButton>().Sized(ButtonWidth).Named("hire");
        _managerHiredText = card.Heading(Phrase.Plain("{0} {1}", Phrase.Of("hired.shop"), Money.Icon("sign/tick")), align: TextAlign.Right);
        _managerHiredText.PictureSize = 1.4f;
    }
}
