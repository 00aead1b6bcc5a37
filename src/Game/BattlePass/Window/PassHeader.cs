/*
 * Builds the strip above the tabs of the pass and draws the player's standing in it. On creates
 * the component and runs Build, which has to come before ShowRules and Show because they write
 * into the parts that it makes. Show stores the standing in _shown and either starts a tween or
 * draws the end state at once. Both ways end in ShowRise, which takes all its numbers from _shown.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The top of both tabs: the level, the points towards the next one and the time that is left.</summary>
public sealed class PassHeader : Component
{
    private const double RiseSeconds = 1.1;

    /// <summary>The share of a rise in which the bar stands full and the cup swells.</summary>
    private const float FullPart = .5f;

    private Image _cup = null!;
    private TextLabel _level = null!;
    private TooltipButton _rules = null!;
    private Bar _points = null!;
    private PassStanding _shown;
    private Tween? _rise;

    public TimerTag Timer { get; private set; } = null!;
    public Button RankButton { get; private set; } = null!;
    public Button ResetButton { get; private set; } = null!;

    public static PassHeader On(Area page)
    {
        var stage = page.SideStage(Backdrop.Gold, 276);
        var header = stage.Object.Add<PassHeader>();
        header.Build(stage);
        return header;
    }

    public void ShowRules(int days, int levelPoints) => _rules.Say(Phrase.Of("tooltip.battle.pass", days, levelPoints));

    /// <summary>A level that is higher than the one last seen is celebrated.</summary>
    public void Show(PassStanding standing)
    {
        // Until the first call _shown is the default with level 0, so the first standing is drawn
        // without a celebration: 0 to 4 stays quiet, 4 to 5 does not.
        bool hasRisen = _shown.Level > 0 && standing.Level > _shown.Level;
        _shown = standing;
        _level.Say(Phrase.Plain("{0} {1}", Phrase.Of("rank.battle.pass"), standing.Level));
        RankButton.Text = Price.Hard(standing.RankPrice);
        ResetButton.Object.SetActive(standing.CanRestart);
        if (hasRisen && Running)
        {
            _rise?.Kill();
            _rise = this.Over(RiseSeconds, ShowRise);
        }
        // While a rise is running it is left alone, since its next step reads the new _shown
        // anyway.
        if (_rise is not { IsDone: false }) ShowRise(1);
    }

    protected override void OnDisable()
    {
        _rise?.Kill();
        _rise = null;
        // A killed tween would leave the cup swollen or the bar half way, so the end state is
        // drawn.
        ShowRise(1);
    }

    private void ShowRise(float way)
    {
        bool isFull = way < FullPart;
        float swell = isFull ? MathF.Sin(way / FullPart * MathF.PI) : 0;
        _cup.Rect.LocalScale = new(1 + .2f * swell);
        // With 40 of 100 points, way .25 gives a full bar and a cup at 1.2, way .75 gives 20
        // points, and way 1 gives 40.
        int points = isFull ? _shown.LevelPoints : (int)(_shown.Points * (way - FullPart) / (1 - FullPart));
        // At least 1 is divided by, so a level of 0 points gives no division by zero.
        _points.Show((float)points / Math.Max(1, _shown.LevelPoints), $"{points}/{_shown.LevelPoints}");
    }

    private void Build(StageBand stage)
    {
        _cup = stage.Hero("event/battlepass").Inset(Gap.Small, Gap.Small, Gap.Small, Gap.Small);
        var top = stage.Words.Row().Sized(height: 70);
        _level = stage.Label(align: TextAlign.Left, within: top).Fill().Named("level");
        _rules = top.Info();
        Timer = top.TimerTag(textSize: TextSize.Body);
        _points = stage.Words.Bar(height: 62).Named("points");
        _points.Glides = false;
        var offers = stage.Words.Row(Gap.Tight).Sized(height: 72);
        offers.Heading("pass.next.level", TextSize.Body, on: Tint.Yellow);
        RankButton = offers.Price("", Tint.Blue, ButtonSize.Small).Sized(170).Named("rank");
        offers.Spacer();
        ResetButton = offers.Button("pass.reset.button", Tint.Green, size: ButtonSize.Small).Sized(220).Named("restart").Hidden();
    }
}
