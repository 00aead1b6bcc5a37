using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The bar at the top of a city: which goal comes next, how far it is, what it pays, and how long the event lasts.</summary>
public sealed partial class CityEventsProgressBar : ActivateButtonBase, ICityEventsProgressBar
{
    private const double NewsSeconds = 7;

    private Button _rewardButton = null!;
    private TextLabel _currentStageText = null!, _timeRemaining = null!;
    private Bar _bar = null!;
    private Image _currentRewardIcon = null!, _reachedIcon = null!;
    private Animator _rewardAnimator = null!;
    private Sign _news = null!;
    private (int Goal, int Of, bool IsReached)? _stage;
    private double _newsLeft;

    /// <summary>Told to a mouse that rests on the bar, while no news lie there.</summary>
    private Phrase _prize;

    /// <summary>The last goal that was reached and that the player has yet to hear of; 0 for none.</summary>
    private int _goalToTell;

    private PartHint Hint => _rewardButton.Get<PartHint>()!;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public override void SetInteractable(bool value) => _rewardButton.Interactable = value;

    public void SetRewardButtonCallback(Action action) => _rewardButton.Clicked.Add(action);

    /// <summary>The city's emblem keeps the rewards, and leads to them like the bar.</summary>
    public void Press()
    {
        if (_rewardButton.IsUsable) _rewardButton.Clicked.Raise();
    }

    public void SetProgression(string rewardType, double current, double goal, int rewardIndex, int maximumRewardIndex)
    {
        SetVisible(true);
        // Beside a time, millions would be read as minutes.
        GoalLadder.ShowOn(_bar, current, goal, Money.Of(Money.CoinOf(SoftMoneyButton.CityEvent), "{0}"));
        var stage = (rewardIndex, maximumRewardIndex, IsReached: current >= goal);
        if (stage == _stage) return;
        if (_stage is not null)
        {
            _goalToTell = stage.IsReached ? rewardIndex : rewardIndex - 1;
            AudioController.CallTrigger(AudioController.EventGoalTrigger);
        }
        _stage = stage;
        _currentStageText.Say("goals.events", rewardIndex, maximumRewardIndex);
        var reward = Reward.Parse(rewardType);
        _currentRewardIcon.Sprite = Sprites.Get(reward.Icon);
        _prize = Phrase.Lines(Phrase.Fact(Phrase.Of("goal.events", rewardIndex), reward.Name), "later.goals.events");
        if (_news.Text.Length == 0) Hint.Text = _prize;
        _reachedIcon.Object.SetActive(stage.IsReached);
    }

    public void SetRemainingTime(Phrase text) => _timeRemaining.Say(text);

    /// <summary>Under a window or a small game nobody would see the news, so they wait, also once they have begun.</summary>
    protected override void OnFrame()
    {
        if (QuietMoment.IsPlayerBusy || QuietMoment.IsRewardShowing) return;
        if (_goalToTell > 0) TellOfGoal();
        else if (_newsLeft > 0 && (_newsLeft -= Clock.Delta) <= 0) EndNews();
    }

    private void TellOfGoal()
    {
        _rewardAnimator.Play(Jump);
        _news.Say("reached.goal.events", _goalToTell);
        Hint.Hush();
        Hint.Text = default;
        _goalToTell = 0;
        _newsLeft = NewsSeconds;
    }

    private void EndNews()
    {
        _news.Text = "";
        Hint.Text = _prize;
    }
}
