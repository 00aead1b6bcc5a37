/*
 * Builds the card of one task as a row: a tile with its icon, a column of words, bar and rewards,
 * then the hint, seal and buttons. The elements for all states are created together here, and
 * SetState later only shows, hides and recolours them, so Build has to run first.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class DailyTaskItem : ILayout
{
    private Area _card = null!, _tile = null!, _rewardsHolder = null!;
    private CanvasGroup _canvasGroup = null!;
    private Image _statusIcon = null!, _lock = null!, _checkmarkImage = null!, _seal = null!;
    private Sign _number = null!;
    private TextLabel _taskText = null!, _statusText = null!;
    private Bar _progressBar = null!;
    private DailyTaskRewardItem[] _rewards = [];
    private TooltipButton _boxHint = null!;
    private Button _goButton = null!, _claimRewardButton = null!;

    public void Build(Area area)
    {
        _card = area.AsColumn().FitHeight().Card().AsRow(Gap.Large, new Padding(Gap.Medium, Gap.Large, 0, 0)).Sized(height: 194);
        _canvasGroup = _card.Object.Add<CanvasGroup>();

        _tile = _card.Plate("tile/white").Sized(160, 160);
        _statusIcon = _tile.Icon("event/dailytasks", 148).At(0, 0, from: Corner.Middle);
        // Lies on the same spot as the status icon; SetState shows just one of the two.
        _lock = _tile.Icon("sign/lock", 88).At(0, 0, from: Corner.Middle);
        _number = _tile.Plaque(textSize: TextSize.Small).At(-10, -8);
        _checkmarkImage = _tile.RaisedIcon("sign/tick", 72).At(-12, -8, from: Corner.BottomRight);

        var middle = _card.Column(Gap.Tight).Fill();
        _taskText = middle.Heading();
        _statusText = middle.Description();
        _progressBar = middle.Bar();
        _rewardsHolder = middle.Row(Gap.Medium);
        // Three slots match the three reward pairs of a task; a slot without a prize hides itself
        // in SetData.
        _rewards = [_rewardsHolder.Add<DailyTaskRewardItem>(), _rewardsHolder.Add<DailyTaskRewardItem>(), _rewardsHolder.Add<DailyTaskRewardItem>()];

        _boxHint = _card.Info("daily.boxes");
        _seal = _card.Icon("sign/tick", 96);
        // Shown only for the active task, as the claim button is only for a finished one and the
        // seal for a claimed one.
        _goButton = _card.Button("go.tasks").Named("go");
        _claimRewardButton = _card.Button("daily.claim", Tint.Yellow).Named("claim");
    }
}
