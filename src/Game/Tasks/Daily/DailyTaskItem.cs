/*
 * Fills and updates the card of one daily task. The window calls Initialize once when it creates
 * the item, then SetTask, and after that SetState and SetProgress whenever the progress is
 * redrawn. SetState reads the stored task and prizes, so it needs SetTask before it.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One task of the day: what to do, how far it is, and what it pays.</summary>
public sealed partial class DailyTaskItem : Component
{
    private const float ClaimedAlpha = .8f;

    private DailyTaskType _taskData = null!;
    private (string Icon, Phrase Amount)[] _prizes = [];
    private int _index;

    private DailyGoal Goal => _taskData.Goal;

    /// <summary>
    /// Kept apart from SetTask so that setting another task on the same item does not add the
    /// handlers again.
    /// </summary>
    public void Initialize(Action claim, Action lead)
    {
        _claimRewardButton.Clicked.Add(claim);
        _goButton.Clicked.Add(lead);
    }

    public void SetTask(DailyTaskType task, (string Icon, Phrase Amount)[] prizes, int index)
    {
        (_taskData, _prizes, _index) = (task, prizes, index);
        // The index counts from zero, the plaque from one.
        _number.Text = $"{index + 1}";
    }

    public void SetState(RewardState state)
    {
        bool isLocked = state == RewardState.Blocked;
        var tint = state switch { RewardState.Blocked => Tint.Grey, RewardState.CanClaim => Tint.Yellow, _ => Tint.White };
        _card.Recolour(tint);
        _tile.Recolour(tint);
        _canvasGroup.Alpha = state == RewardState.Claimed ? ClaimedAlpha : 1;
        _lock.Object.SetActive(isLocked);
        _statusIcon.Object.SetActive(!isLocked);
        _statusIcon.Sprite = _card.Theme.Sprite(Icon);
        _boxHint.Object.SetActive(state == RewardState.Active && Goal == DailyGoal.Boxes);
        _progressBar.Object.SetActive(state == RewardState.Active);
        _goButton.Object.SetActive(state == RewardState.Active);
        _claimRewardButton.Object.SetActive(state == RewardState.CanClaim);
        _checkmarkImage.Object.SetActive(state == RewardState.CanClaim);
        _seal.Object.SetActive(state == RewardState.Claimed);
        ShowWords(state);
        ShowRewards(state);
    }

    /// <summary>
    /// The counter may pass the goal: 7 of 5 keeps the bar at 1 while the text says "7/5". A goal
    /// of 0 is divided as 1.
    /// </summary>
    public void SetProgress(int current, int max) => _progressBar.Show(Math.Min(1, (float)current / Math.Max(1, max)), $"{current}/{max}");

    /// <summary>
    /// Box tasks take the picture of the box named in Object; one without a picture, or an unknown
    /// goal, falls back to the general icon.
    /// </summary>
    private string Icon => Goal switch
    {
        DailyGoal.Orders => "warehouse/hall",
        DailyGoal.WorkshopOrders => "workshop/hall",
        _ => Reward.IconOf(_taskData.Object) ?? "event/dailytasks",
    };

    /// <summary>
    /// A goal of exactly one has its own phrase for boxes and workshop orders. An unknown goal
    /// gives an empty phrase.
    /// </summary>
    private Phrase Description => Goal switch
    {
        DailyGoal.Orders => TaskWords.Orders(_taskData.Levels),
        DailyGoal.WorkshopOrders when _taskData.Levels == 1 => Phrase.Of("daily.one.order"),
        DailyGoal.WorkshopOrders => Phrase.Of("orders.workshop.tasks", _taskData.Levels),
        DailyGoal.Boxes when _taskData.Levels == 1 => Phrase.Of("daily.one.box"),
        DailyGoal.Boxes => Phrase.Of("lootboxes.tasks", _taskData.Levels),
        _ => default,
    };

    /// <summary>A locked task names the one before it, whose number is its own index.</summary>
    private void ShowWords(RewardState state)
    {
        (Phrase heading, Phrase below) = state switch
        {
            RewardState.Blocked => ("daily.locked", Phrase.Of("condition.daily", _index)),
            RewardState.CanClaim => ("Completed.tasks", default),
            RewardState.Claimed => (Description, "daily.claimed"),
            _ => (Description, default(Phrase)),
        };
        _taskText.Say(heading);
        _statusText.Say(below);
        // Finished and active tasks have no second line, so its label is hidden instead of left
        // empty.
        _statusText.Object.SetActive(!below.IsEmpty);
    }

    private void ShowRewards(RewardState state)
    {
        _rewardsHolder.Object.SetActive(state != RewardState.Claimed);
        foreach (var (index, item) in _rewards.Index())
        {
            // A locked task shows the secret in all three slots, so even the number of its prizes
            // stays hidden. Otherwise a slot past the last prize gets a null icon, and SetData
            // hides it: two prizes leave the third slot out.
            var (icon, amount) = state == RewardState.Blocked ? DailyRewardLooks.Secret : _prizes.ElementAtOrDefault(index);
            item.SetData(amount, icon);
        }
    }
}
