/*
 * Shows progress towards the next goal of an event. SetProgression moves the bar at every call,
 * but touches the text, icon and tick only when the stage has changed, and cheers for that change.
 * The remaining time is set on its own.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The bar at the top of a city: which goal comes next, how far it is, what it pays, and how long the event lasts.</summary>
public sealed partial class CityEventsProgressBar : ActivateButtonBase, ICityEventsProgressBar
{
    private Button _rewardButton = null!;
    private TextLabel _currentStageText = null!, _timeRemaining = null!;
    private Bar _bar = null!;
    private Image _currentRewardIcon = null!, _reachedIcon = null!;
    private Animator _rewardAnimator = null!;
    /// <summary>
    /// Null until the first SetProgression, which is how a first showing is told from a change and
    /// passes without a cheer.
    /// </summary>
    private (int Goal, int Of, bool IsReached)? _stage;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public override void SetInteractable(bool value) => _rewardButton.Interactable = value;

    public void SetRewardButtonCallback(Action action) => _rewardButton.Clicked.Add(action);

    public void SetProgression(string rewardType, double current, double goal, int rewardIndex, int maximumRewardIndex)
    {
        SetVisible(true);
        GoalLadder.ShowOn(_bar, current, goal);
        var stage = (rewardIndex, maximumRewardIndex, IsReached: current >= goal);
        // Money alone does not change the stage: going from 40 to 60 of 100 at goal 3 of 10 moves
        // only the bar. Goal 4 of 10, or reaching the last goal, goes on below.
        if (stage == _stage) return;
        if (_stage is not null) Cheer();
        _stage = stage;
        _currentStageText.Say("goals.events", rewardIndex, maximumRewardIndex);
        _currentRewardIcon.Sprite = Sprites.Get(EventPrizes.IconOf(Reward.Parse(rewardType)));
        _reachedIcon.Object.SetActive(stage.IsReached);
    }

    public void SetRemainingTime(Phrase text) => _timeRemaining.Say(text);

    private void Cheer()
    {
        _rewardAnimator.Play(Jump);
        AudioController.CallTrigger(AudioController.EventGoalTrigger);
    }
}
