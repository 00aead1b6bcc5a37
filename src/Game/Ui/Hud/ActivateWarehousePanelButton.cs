using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Opens a window with orders, and shows whether some wait, how far the current one has come, or when the next ones come.</summary>
public partial class ActivateWarehousePanelButton : ActivatePanelSimpleButton
{
    private const string BgOrderInProgressIconSprite = "", BgOrderCompletedIconSprite = ".yellow";

    private Area _timerObject = null!;

    /// <summary>How many orders wait, or that one is done and its reward waits.</summary>
    private Sign _createdOrdersIcon = null!, _completedOrderIcon = null!;
    private TooltipButton _tooltip = null!;
    private Bar _orderProgressFill = null!;
    private TextLabel _timerText = null!;
    private bool _animatorMustBe;

    private protected Sign CreatedOrdersIcon => _createdOrdersIcon;

    private protected TooltipButton Tooltip => _tooltip;

    private protected TextLabel TimerText => _timerText;

    public override void Initialize()
    {
        RegularAnimatorCheck(() => _animatorMustBe);
        base.Initialize();
    }

    public override void SetInteractable(bool value)
    {
        base.SetInteractable(value);
        _tooltip.SetActiveOptimize(!value);
    }

    /// <param name="requirement">What a locked one waits for.</param>
    public void SetLock(Phrase requirement) => _tooltip.Say(requirement);

    public void SetTimerActive(bool value)
    {
        _timerObject.SetActiveOptimize(value);
        if (value) Look(BgOrderInProgressIconSprite, false);
    }

    public void SetCompletedIconActive(bool value)
    {
        if (value) Look(BgOrderCompletedIconSprite, true);
        else if (_completedOrderIcon.Object.ActiveSelf) Look(BgOrderInProgressIconSprite, false);
        _completedOrderIcon.SetActiveOptimize(value);
    }

    public void SetOrderInProgressIconActive(bool value)
    {
        _orderProgressFill.SetActiveOptimize(value);
        if (value) Look(BgOrderInProgressIconSprite, false);
    }

    /// <summary>Waiting orders show while no timer runs and the button can be used.</summary>
    /// <param name="animatorStateForce">They may call for attention.</param>
    public void SetCreatedOrdersCountIconActive(bool value, bool animatorStateForce)
    {
        _createdOrdersIcon.SetActiveOptimize(value && !_timerObject.Object.ActiveSelf && IsInteractable);
        if (!animatorStateForce) _animatorMustBe = false;
        if (value && IsInteractable) Look(BgOrderInProgressIconSprite, animatorStateForce);
    }

    public virtual void UpdateTimerText(long seconds) =>
        _timerText.Text = TimeFormatter.CreateTimeText(seconds, TimeFormatter.TimeType.Minutes, showSeconds: true);

    public void UpdateOrderProgress(int count, int requiredCount)
    {
        float share = (float)count / requiredCount;
        _orderProgressFill.Show(share, $"{(int)(share * 100)}%");
    }

    public void UpdateCreatedOrdersCountText(int count)
    {
        if (count == 0)
        {
            _createdOrdersIcon.SetActiveOptimize(false);
            return;
        }
        SetCreatedOrdersCountIconActive(true, true);
        _createdOrdersIcon.Label.Text = count.ToString();
    }

    private void Look(string ground, bool callsForAttention)
    {
        SetBgIconSprite(ground);
        _animatorMustBe = callsForAttention;
    }
}
