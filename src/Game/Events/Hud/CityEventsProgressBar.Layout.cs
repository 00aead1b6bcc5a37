/*
 * Builds the controls of the bar and keeps them in the fields that SetProgression,
 * SetRemainingTime and Cheer use, so Build has to run before them.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class CityEventsProgressBar : ILayout
{
    /// <summary>
    /// Names both the state and its clip; Cheer plays the state by this name.
    /// </summary>
    private const string Jump = "jump";

    /// <summary>
    /// The scale keys pair a time with a size: up to 1.35 at .15, down to .92, up to 1.08, and back
    /// to 1 at .7, where the clip ends, so the plate keeps its normal size.
    /// </summary>
    private static readonly AnimatorPlan Cheering = new AnimatorPlan()
        .State("rest", new Clip("rest", 1))
        .State(Jump, new Clip(Jump, .7).With(Ease.InOut).Scale((0, 1), (.15, 1.35), (.35, .92), (.5, 1.08), (.7, 1)));

    public void Build(Area area)
    {
        const float Edge = 26, Reward = 138;
        _rewardButton = area.PlateButton("event/bar", out var face).Named("goals").At(0, 0).Hint("later.goals.events", name: "buttons.goals.events");
        area.Sized(_rewardButton.Rect.Size.X, _rewardButton.Rect.Size.Y);
        var words = face.Box("words").AsRow(Gap.Tight).Across(Edge, Gap.Tight, Reward + Gap.Small, 46);
        _currentStageText = words.Text("framed", default, align: TextAlign.Left).Fill();
        words.Icon("line/clock", 32).Colour = Colour.White;
        _timeRemaining = words.Text("framed", default);
        _bar = face.GoalBar(56).Across(Edge, 60, Reward + Gap.Tight);
        var reward = face.Box("reward").At(-2, -12, Reward, 142, Corner.TopRight).Plate("event/reward").At(0, 0, from: Corner.Middle);
        _rewardAnimator = reward.Object.Add(new Animator { Plan = Cheering });
        _currentRewardIcon = reward.Icon("reward/unknown", 104).At(0, -5, from: Corner.Middle);
        _reachedIcon = reward.RaisedIcon("sign/tick", 60).At(-10, -6, from: Corner.BottomRight).Hidden();
    }
}
