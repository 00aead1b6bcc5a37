using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Buys again and again while a finger rests on it; <see cref="IAutoTap"/> sets the pace.</summary>
public sealed class AutoTapSoftMoneyButton : SoftMoneyButton
{
    private const float ToastTop = -100, MostToastWidth = 560;

    /// <summary>How long a click that nobody made can be seen.</summary>
    private static readonly Wait _seconds = Wait.Seconds(.04);

    private bool _isAutoTapable = true, _isAutoTaperDriven;
    private Toast? _reason;

    /// <summary>The stage of upgrades that it buys now; a new one quickens the pace.</summary>
    public int MacroLevel { get; set; }

    /// <summary>How many purchases lead there; 0 when there is no further stage.</summary>
    public int StepsToMacroLevel { get; set; }

    /// <summary>What this stage brings when it is reached, in a word.</summary>
    public (Phrase Word, string Icon) MacroGain { get; set; }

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

    /// <summary>A click that nobody made; the caller has asked <see cref="BaseMoneyButton.CanPress"/>.</summary>
    public void ImitateClick() => OnClickImpl();

    /// <summary>It buys no more, although the finger still rests on it.</summary>
    /// <param name="seconds">How long this is seen.</param>
    public void SayWhyItStopped(Phrase reason, string icon, double seconds = Toast.Length)
    {
        _reason ??= MakeToast();
        _reason.Say(reason, icon: icon, seconds: seconds);
    }

    private Toast MakeToast()
    {
        var toast = Area.On(Object, Object.GetAbove<Area>()!.Theme).Toast().At(0, ToastTop, from: Corner.TopRight);
        toast.Object.Add(new SizeFitter { Width = true, MostWidth = MostToastWidth });
        return toast;
    }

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
