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
    private Toast? _news;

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

    /// <summary>A part of its card that what it tells covers for a moment; without one that lies above the button.</summary>
    public Area? NewsPlace { private get; set; }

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

    /// <summary>Tells what a stage has brought, or why it buys no more although the finger still rests on it.</summary>
    public void Tell(Phrase news, string icon)
    {
        _news ??= MakeToast();
        _news.Say(news, icon: icon);
    }

    /// <summary>The finger still rests on it, and wants to know why.</summary>
    public void KeepTelling() => _news?.Stay();

    private Toast MakeToast()
    {
        if (NewsPlace is { } place)
        {
            var cover = place.Toast().Inset();
            (cover.Text.Wrap, cover.Text.Size) = (true, TextSize.Small);
            return cover;
        }
        var toast = Area.On(Object, Object.GetAbove<Area>()!.Theme).Toast().At(0, ToastTop, from: Corner.TopRight);
        toast.Object.Add(new SizeFitter { Width = true, MostWidth = MostToastWidth });
        return toast;
    }

    /// <summary>Whoever reaches a stage is told what it has brought.</summary>
    protected override void OnClickImpl()
    {
        var (stage, gain) = (MacroLevel, MacroGain);
        base.OnClickImpl();
        if (stage > 0 && stage != MacroLevel) Tell(gain.Word, gain.Icon);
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
