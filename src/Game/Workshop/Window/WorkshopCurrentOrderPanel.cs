/*
 * Draws one snapshot of an accepted workshop order and passes the player's clicks on. The SetOn
 * methods hook up the callbacks, and Show then fills the widgets from a CurrentOrderStatus,
 * leaving the deadline and the buttons to two helpers. Nothing of the order is kept here, so Show
 * has to be called again before a change can be seen.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The accepted order: how far it has come, what its next stage takes, and the ways to hurry it.</summary>
public sealed partial class WorkshopCurrentOrderPanel : Component
{
    private static readonly AdInfo SkipAdvert = new(AdInfo.AdType.Rewarded, "workshop", "speed up", "order", AdTypeRequired: true);

    private BlueprintHeadline _headline = null!;
    private Sign _stage = null!;
    private TextLabel _progress = null!;
    private TimerTag _timer = null!;
    private StageBars _bars = null!;
    private Bar _deadline = null!;
    private Area _nextStage = null!;
    private WorkshopRequiredMaterialsPanel _continueStageMaterials = null!, _requiredMaterials = null!;
    private Button _continueStage = null!, _cancelOrder = null!;
    private RewardAdButton _skipTimerForAd = null!;
    private HardMoneyButton _skipTimerForHard = null!;

    public void SetOnStageContinue(Action callback) => _continueStage.Clicked.Add(callback);

    public void SetOnCancelOrder(Action callback) => _cancelOrder.Clicked.Add(callback);

    public void SetOnSkipTimer(Action rewardSkip, Action hardSkip)
    {
        _skipTimerForAd.OnReward(SkipAdvert, rewardSkip);
        _skipTimerForHard.onClick.Add(hardSkip);
    }

    public void LockAdvert(GameTimestamp? until) => _skipTimerForAd.SetEndTime(until);

    public void Show(CurrentOrderStatus order)
    {
        // Batch holds places counted from zero while the player counts from one: [2, 3] reads as
        // 3-4, and [2] as plain 3. An empty batch would throw here.
        int first = order.Batch[0] + 1, last = order.Batch[^1] + 1;
        _headline.Show(order.Headline);
        _stage.Say("stage.workshop", first == last ? $"{first}" : $"{first}-{last}", order.Stages.Length);
        // The share is taken of all stages together, not of the batch: with stages of 100 and 300
        // seconds and 100 done, 100 * 100 / 400 gives 25%.
        _progress.Text = $"{100 * order.SecondsDone / order.Stages.Sum():0}%";
        _timer.Show(Phrase.Time(order.Seconds, TimeFormatter.TimeType.Hours));
        _bars.Show(order.Stages, order.SecondsDone, order.Batch[^1]);
        _nextStage.SetActiveOptimize(!order.IsRunning);
        // The stock goes in uncapped, so 12 in store against a need of 5 reads 12/5 and gets its
        // tick.
        _continueStageMaterials.Show(order.Need, order.Stock);
        _requiredMaterials.Show(order.TotalNeed, order.Gathered.AtMost(order.TotalNeed));
        ShowDeadline(order);
        ShowButtons(order);
    }

    private void ShowDeadline(CurrentOrderStatus order)
    {
        _deadline.SetActiveOptimize(order.Headline.IsExpress);
        _deadline.Show(order.Deadline.Share);
        _deadline.Label.Say("order.lowerheader.oncompletiontime", Phrase.Time(order.Deadline.Left, TimeFormatter.TimeType.Hours));
    }

    private void ShowButtons(CurrentOrderStatus order)
    {
        _cancelOrder.SetActiveOptimize(order.CanCancel);
        // IsRunning shows either this button or the hard money skip below, never both. CanLaunch
        // then decides whether a visible button can be pressed.
        _continueStage.SetActiveOptimize(!order.IsRunning);
        _continueStage.Interactable = order.CanLaunch;
        _skipTimerForAd.SetActiveOptimize(order.OffersAdvert);
        _skipTimerForHard.SetActiveOptimize(order.IsRunning);
        _skipTimerForHard.SetPrice(order.SkipPrice);
        _skipTimerForHard.ActualButton!.Say(Phrase.Plain("{0}  {1}", Price.Hard(order.SkipPrice), Phrase.Of("end.button.workshop")));
    }
}
