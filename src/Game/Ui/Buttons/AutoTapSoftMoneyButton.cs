using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Buys again and again while a finger rests on it; <see cref="IAutoTap"/> sets the pace.</summary>
public sealed class AutoTapSoftMoneyButton : SoftMoneyButton
{
    /// <summary>How long each click of a resting finger can be seen.</summary>
    private static readonly Wait _seconds = Wait.Seconds(.04);

    private bool _isAutoTapable = true, _isAutoTaperDriven;

    /// <summary>The stage of upgrades that it buys now; a new one quickens the pace.</summary>
    public int MacroLevel { get; set; }

    public bool IsAutoTapable
    {
        get => _isAutoTapable;
        set
        {
            _isAutoTapable = value;
            if (!value) SetAutoTapState(false);
        }
    }

    /// <summary>While it is driven, the finger itself clicks nothing, here or elsewhere.</summary>
    public void SetAutoTapState(bool state)
    {
        _isAutoTaperDriven = state;
        PressedNow = state ? this : null;
        if (ActualButton is not null) ActualButton.Enabled = !state;
        if (Look is { } look) look.IsDown = false;
        if (state) AudioController.CallTrigger(AudioController.AnyButtonClickTrigger);
        UpdateInteractable();
    }

    /// <summary>Clicks for a resting finger; the caller has asked <see cref="BaseMoneyButton.CanPress"/>.</summary>
    public void ImitateClick() => OnClickImpl();

    protected override void OnClickImpl()
    {
        base.OnClickImpl();
        if (_isAutoTaperDriven && Object.ActiveInScene) Run(ShowClick());
    }

    private IEnumerator ShowClick()
    {
        if (Look is { } pressed) pressed.IsDown = true;
        yield return _seconds;
        AudioController.CallTrigger(AudioController.UpgradeButtonClickTrigger);
        if (Look is { } released) released.IsDown = false;
    }
}
