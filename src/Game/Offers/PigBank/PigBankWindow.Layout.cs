/*
 * Lays out the pig bank's dialog: the stage with the pig, the progress bar with its mark, the
 * message, the timer, and the buttons to open or upgrade. Build and its helpers only place things
 * and keep them in fields. The amounts and the time come later from the controller, through Show
 * and UpdateTimer, so Build has to run before those.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class PigBankWindow : ILayout
{
    private TextLabel _title = null!, _amount = null!, _openCount = null!, _capacity = null!, _message = null!, _nextAmount = null!;
    private RealMoneyButton _openButton = null!, _upgradeButton = null!;
    private Image _crown = null!, _markReached = null!, _markLock = null!;
    private Sign _level = null!, _nextLevel = null!;
    private Area _mark = null!, _upgrade = null!;
    private StageBand _stage = null!;
    private TooltipButton _info = null!;
    private TimerTag _timer = null!;
    private Bar _bar = null!;

    public void Build(Area area)
    {
        var frame = area.Dialog("head.pig.bank");
        _title = frame.Title;
        AddStage(frame.Content);
        var body = frame.Content.Body(edge: Gap.Wide);
        AddBar(body.Box("progress").Sized(height: 130));
        _message = body.Message();
        _timer = body.Centred().TimerTag("time.pig.bank");
        _openButton = body.Price<RealMoneyButton>(ButtonSize.Main).Named("open");
        AddUpgrade(body);
    }

    private void AddStage(Area content)
    {
        _stage = content.Stage(Backdrop.Violet, 540, words: 130);
        // Places two crystals on either side of the pig, mirrored: for -1 the first lies at -290
        // with -18 as its last value, for 1 at 290 with 18.
        foreach (int side in (int[])[-1, 1])
        {
            _stage.Prop("currency/hard", side * 290, 120, 150, side * 18);
            _stage.Prop("currency/hard", side * 400, 220, 100, side * 14);
        }
        _stage.Hero("offer/pigbank");
        _crown = _stage.Prop("offer/vip", 0, -150, 150);
        _amount = _stage.Label(size: TextSize.Huge);
        _level = _stage.Area.Plaque(textSize: TextSize.Large).At(Gap.Large, 60);
        _info = _stage.Area.Info(size: 76).At(Gap.Large, 60, from: Corner.TopRight);
    }

    /// <summary>
    /// The box is 130 high and the bar 68, which leaves room under the bar for the capacity on the
    /// right and the least amount in the middle.
    /// </summary>
    private void AddBar(Area progress)
    {
        _bar = progress.Bar(tint: Tint.Blue, height: 68).Across(0, Gap.Tight, 0);
        progress.Icon("currency/hard", 88).At(-Gap.Tight, 0, from: Corner.TopRight);
        _capacity = progress.Heading(align: TextAlign.Right).At(0, 0, 160, from: Corner.BottomRight);
        _mark = progress.Box("least").At(0, 0, 140, 130, Corner.Top);
        // Tick and lock lie on the same spot, so one of them has to be hidden whenever the other
        // shows.
        _markReached = _mark.Icon("sign/tick", 84).At(0, 0, from: Corner.Top);
        _markLock = _mark.Icon("sign/lock", 84).At(0, 0, from: Corner.Top);
        _openCount = _mark.Good(size: TextSize.Heading, align: TextAlign.Middle).Across(0, 0, 0, from: Corner.Bottom);
    }

    /// <summary>
    /// The card keeps its own price button, because the upgrade is an offer apart from the plain
    /// opening. It is held in a field as a whole, so that it can be shown or hidden together with
    /// what it contains.
    /// </summary>
    private void AddUpgrade(Area body)
    {
        _upgrade = body.CardRow(Tint.Yellow);
        _upgrade.Deal("offer.best");
        var pig = _upgrade.Box("pig").Sized(170, 190);
        pig.Icon("offer/pigbank", 160).At(0, 0, from: Corner.Top);
        // The picture takes 160 of the box's 190 from the top, and the plaque with the next level
        // sits at the bottom edge, where a plaque higher than 30 overlaps the picture.
        _nextLevel = pig.Plaque().At(0, 0, from: Corner.Bottom);
        var texts = _upgrade.Column(Gap.Small).Fill();
        texts.Heading("upgrade.desc.pig.bank", on: Tint.Yellow);
        _nextAmount = texts.Heading(size: TextSize.Title, on: Tint.Yellow);
        _upgradeButton = _upgrade.Price<RealMoneyButton>(ButtonSize.Large).Sized(270).Named("upgrade");
    }
}
