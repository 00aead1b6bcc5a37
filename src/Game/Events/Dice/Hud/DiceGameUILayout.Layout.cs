/*
 * Builds the overlay of the dice board and fills the fields that the other half of the class
 * drives. The sector labels are made before the buttons, the table and the top bar. The buttons
 * hang on the bottom edge and the balances on the top one, while the banner and the moves pill sit
 * in a centred box of fixed size, so that they stay with the board.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class DiceGameUILayout
{
    private const float Width = 1080, Height = 1920;
    private const string BannerStart = "Start";

    /// <summary>
    /// Each pair is a time and a value: the banner pops to full size by 0.2, settles at 0.9, holds
    /// until 2 and is gone at 2.2. OnLate then switches it off.
    /// </summary>
    private static readonly AnimatorPlan BannerMotion = new AnimatorPlan().State(BannerStart, new Clip(BannerStart, 2.2)
        .Scale((0, .3), (.2, 1), (.32, .9), (2, .9), (2.2, .7)).Alpha((0, 0), (.12, 1), (2, 1), (2.2, 0)));

    public void Build(Area area)
    {
        area.Box("board").Inset().Object.Add(new Image { TakesHits = true });
        area.Plate("hud/shade").Across(0, 0, 0);
        // A box without size in the middle, the parent against which Follow places each label. The
        // labels are made in sector order, since OnLate pairs Rewards[i] with sector i.
        var labels = area.Box("sectors").At(0, 0, 0, 0, Corner.Middle);
        Rewards = [.. Enumerable.Range(0, DiceMove.SectorCount).Select(_ => labels.Add<DiceGameSectorReward>())];

        AddButtons(area.Box("buttons").At(0, 60, Width - 72, 250, Corner.Bottom));

        // The camera keeps the board at the same place of this box, whatever the window's shape.
        var table = area.Box("table").At(0, 0, Width, Height, Corner.Middle);
        AddBanner(table.Box("banner").At(0, 470, 700, 80, Corner.Top));
        _gameMoves = table.Pill("dice/move").At(0, 1430, 330, from: Corner.Top).Named("moves");

        var top = area.Box("top").At(0, 0, Width, 0, Corner.Top);
        _coins = top.Pill("currency/soft").At(42, 34);
        _crystals = top.Pill("currency/hard").At(452, 34, 350);
        _managerCoins = top.Pill("currency/manager", plus: false).At(840, 34, 206);
        AddHead(top.Plate("dice/head").At(30, 156));
        _topDescriptionText = top.Tag(default, textSize: TextSize.Body).At(0, 334, from: Corner.Top);
        _topDescriptionText.Get<SizeFitter>()!.MostWidth = Width - 2 * Gap.Wide;
        CloseButton = top.CloseButton().At(32, 178, from: Corner.TopRight);
    }

    /// <summary>
    /// The banner starts hidden; ShowBanner switches it on and plays the plan by the name in
    /// BannerStart.
    /// </summary>
    private void AddBanner(Area banner)
    {
        _bannerText = banner.Ribbon(default);
        banner.Object.Add<CanvasGroup>();
        _bannerAnimator = banner.Hidden().Object.Add(new Animator { Plan = BannerMotion });
    }

    private void AddHead(Area head)
    {
        var portrait = head.Plate("dice/portrait").At(16, -26);
        portrait.Icon("dice/host", 144).At(0, -2, from: Corner.Middle);
        var line = head.Box("line").Across(222, 16, 34, 58).AsRow();
        _topHeaderText = line.Label(size: TextSize.Large, align: TextAlign.Left).Fill();
        _endTimeText = line.Label(size: TextSize.Medium);
        head.Plate("dice/rim").Across(214, 78, 26);
        _superGameBar = head.Bar(tint: Tint.Yellow, height: 60).Across(218, 82, 30);
    }

    /// <summary>
    /// The row is 1008 wide. Two sides of 232 leave 544 less two gaps for the middle, where the
    /// roll button takes 504, so widening one part means checking the others.
    /// </summary>
    private void AddButtons(Area row)
    {
        const float Side = 232, Low = 180;
        _autoPlayButton = row.StackedButton("auto.dicegame", Tint.White, "sign/refresh").At(0, 0, Side, Low, Corner.BottomLeft).Named("auto");
        var middle = row.Box("middle").Inset(Side + Gap.Medium, 0, Side + Gap.Medium);
        _superGameGlow = middle.Glow();
        _defaultRollButton = middle.Button("roll.dicegame", size: ButtonSize.Main, textSize: 104).At(0, 0, 504, 250).Named("roll");
        _rollPrice = middle.Sticker(default, Tint.Blue, TextSize.Large).At(-6, -22, from: Corner.TopRight);
        _freeRollButton = RewardAdButton.On(row.StackedButton("", Tint.Violet, "sign/advert").At(0, 0, Side, Low, Corner.BottomRight).Named("free"));
    }
}
