using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Every window, popup and panel. Opening one closes the others unless it may lie over them. Closing plays the window's own motion
/// first, whose end calls <see cref="AnimatedClose"/>.
/// </summary>
public abstract class PanelBase : Component
{
    private static readonly int AnimatorCloseTrigger = Animator.Id(WindowMotion.Close);

    private readonly Listeners _onCloseCalled = new(), _onClose = new(), _onOpen = new();
    private readonly Listeners<(int Horizontal, int Vertical)> _onSwipe = new();
    private Listeners _onCloseSingle = new(), _onOpenSingle = new();
    private PanelHolder? _panelHolder;

    /// <summary>The window from which the player has come to this one, for as long as he may come back to this one.</summary>
    private PanelBase? _cameFrom;

    /// <summary>It lies over this one, and neither comes back without the other.</summary>
    private PanelBase? _beneath;

    private Animator? _animator;
    private bool _closeButtonLocked, _closeWithReplaced, _closeWithMute, _opensFast, _canSwipe = true, _interstitialsTriggerActive = true;

    static PanelBase() => Host.AddReset(nameof(PanelBase), () => DarkBackground = null);

    /// <summary>Lies behind the windows that ask for it; a click on it closes the top one.</summary>
    public static Button? DarkBackground { get; internal set; }

    /// <summary>Leaves the stack as soon as it begins to close.</summary>
    [field: SceneData] public bool IsFullScreenWindow { get; init; } = true;

    [field: SceneData] public bool UseDarkBackground { get; init; } = true;

    /// <summary>The player spends money in it, which therefore stays in sight above it.</summary>
    public virtual bool KeepsMoneyInSight => false;

    public bool OpenForbidden { get; private set; }
    public bool IsAnimating => _animator is { Progress: < 1 };
    public bool Activated => Object.ActiveSelf;

    /// <summary>It opens again for a player who has only been to another window or to the show of a box: he finds it as he had left it.</summary>
    public bool IsComingBack { get; private set; }

    /// <summary>On its way out, although it is still to be seen.</summary>
    public bool IsClosing { get; private set; }

    /// <summary>Whoever goes from it to the shop comes back to it, and not only to the window beneath it.</summary>
    public virtual bool IsPlace => ReplaceOthers && !IsOffer;

    /// <summary>The player could well have done without it: no other such window opens by itself for a while.</summary>
    public virtual bool IsInterruption => IsOffer;

    /// <summary>Opening it closes all others first. An offer never does.</summary>
    [field: SceneData] protected bool ReplaceOthers { get; init; } = true;

    /// <summary>Closed by the player, and for nothing else.</summary>
    protected bool IsLeft { get; private set; }

    protected bool CanClose => Activated && !_closeButtonLocked && !ViewHolder.AdActive;

    /// <summary>Closing it decides something, so no other window replaces it: they open over it.</summary>
    protected virtual bool StaysUnderOthers => false;

    /// <summary>The player has not asked for it. At first it takes no clicks, which would be meant for what was there before.</summary>
    protected virtual bool ComesByItself => QuietMoment.IsUnasked;

    /// <summary>It has something for sale, rings a shop's bell when it opens, and lies over the window in which it was asked for.</summary>
    protected virtual bool IsOffer => false;

    /// <summary>Called once, while the window is still hidden.</summary>
    public abstract void Initialize();

    public virtual void Activate()
    {
        if (!this.Exists() || Activated || OpenForbidden) return;
        if (LootboxesController.IsLootboxWindowActive && ViewHolder.CurrentPanel is not null) return;
        if (ReplaceOthers && !IsOffer) MakeRoom();
        if (ViewHolder.CurrentPanel is { } open) LieOver(open);
        if (!IsComingBack) _beneath = ReplaceOthers ? null : ViewHolder.CurrentPanel;
        ViewHolder.PushPanel(this);
        PlaceDarkBackground();
        _panelHolder?.Dress(this);
        IsClosing = IsLeft = false;
        if (!IsComingBack)
        {
            ForgetWayBack();
            ShowListsFromStart();
        }
        Object.SetActive(true);
        if (_opensFast) OpenFast();
        if (UseDarkBackground) SetDarkBackgroundActive(true);
        _panelHolder?.SetActiveAllMainHUDButtons(false);
        InputFeed.Ignore(ComesByItself ? FirstGlance.Length : 0);
        _onOpen.Raise();
        RaiseOnce(ref _onOpenSingle);
        AudioController.CallTrigger(AudioController.WindowOpenTrigger);
        if (IsOffer) AudioController.CallTrigger(AudioController.OfferOpenTrigger);
    }

    /// <inheritdoc cref="IsComingBack"/>
    public void ComeBack()
    {
        if (ViewHolder.CurrentPanel is null) _beneath?.ComeBack();
        IsComingBack = true;
        Activate();
        IsComingBack = false;
    }

    public virtual void Close() => Close(false, false, false);

    public virtual void CloseInstant() => CloseInstant(false, false, false);

    public virtual void ProcessBackButtonPressed() => Leave();

    /// <summary>By its cross, a click beside it or the back key: the player wants nothing but to be rid of it.</summary>
    public virtual void Leave()
    {
        IsLeft = CanClose;
        Close();
    }

    /// <param name="replaced">Another window takes its place.</param>
    /// <param name="mute">Without sounds.</param>
    /// <param name="skipIntersTrigger">At once, and without an advert.</param>
    public virtual void Close(bool replaced, bool mute, bool skipIntersTrigger)
    {
        if (AcceptClose(replaced, mute)) BeginClose(skipIntersTrigger || _animator is null, skipIntersTrigger);
    }

    public virtual void CloseInstant(bool replaced, bool mute, bool skipIntersTrigger)
    {
        if (AcceptClose(replaced, mute)) CloseImplementation(replaced, mute, skipIntersTrigger);
    }

    /// <summary>Makes room for another window; how it closes follows its last request.</summary>
    public virtual void TrueQuietClose(bool skipIntersTrigger)
    {
        if (CanClose) BeginClose(_animator is null, skipIntersTrigger);
    }

    public void CloseQuiet() => Close(false, true, true);

    /// <summary>What the player has just done here is to be seen in the town: this one leads back to no other.</summary>
    public void ForgetWayBack() => _cameFrom = null;

    /// <summary>The player turns to something that is no window: this one closes at once, and leads back to no other.</summary>
    public void LeaveFor(Action next)
    {
        if (!CanClose) return;
        ForgetWayBack();
        IsLeft = false;
        CloseQuiet();
        next();
    }

    /// <summary>Another one takes its place at once, and leads back to where this one would have led.</summary>
    public void GiveWayTo(PanelBase next)
    {
        var cameFrom = _cameFrom;
        LeaveFor(next.Activate);
        cameFrom?.ComeBackAfter(next);
    }

    /// <summary>Another game takes the whole screen: all windows close at once, and none of them leads back to another.</summary>
    public static void CloseAll()
    {
        while (ViewHolder.PopPanel() is { } window)
        {
            window.ForgetWayBack();
            window.CloseInstant(replaced: false, mute: true, skipIntersTrigger: true);
        }
    }

    /// <summary>Called by the end of the closing motion.</summary>
    public void AnimatedClose(bool skipIntersTrigger) => CloseImplementation(_closeWithReplaced, _closeWithMute, skipIntersTrigger);

    /// <summary>The one place where a window closes.</summary>
    public void CloseImplementation(bool replaced, bool mute, bool skipIntersTrigger)
    {
        Object.SetActive(false);
        if (IsLeft) ShowListsFromStart(); // so that nothing further down is prepared for its next opening
        InputFeed.WaitNoMore();
        ViewHolder.PopPanel(this);
        if (!skipIntersTrigger && _interstitialsTriggerActive) AdController.ShowInterstitialAd(AdInfo.AfterWindow, _onClose.Raise);
        else _onClose.Raise();
        RaiseOnce(ref _onCloseSingle);
        if (!replaced)
        {
            GoBack();
            if (ViewHolder.CurrentPanel is null) _panelHolder?.SetActiveAllMainHUDButtons(true);
            SetDarkBackgroundActive(ViewHolder.IsAnyPanelRequireBackground);
            if (!mute)
            {
                AudioController.CallTrigger(AudioController.AnyButtonClickTrigger);
                AudioController.CallTrigger(AudioController.WindowCloseTrigger);
            }
        }
        PlaceDarkBackground();
        if (IsLeft && ViewHolder.CurrentPanel is null) NaturalBreak.Begin();
    }

    /// <summary>Ends the opening motion at once; a closed window leaves out that of its next opening.</summary>
    public void OpenFast()
    {
        _opensFast = !Activated;
        if (Activated && _animator is { State: WindowMotion.Open }) _animator.Play(WindowMotion.Open, progress: 1);
    }

    /// <summary>
    /// Has some of a large window's work done ahead, each piece in a frame of its own. Filled once soon after the start, while it is hidden, it
    /// finds its code compiled and its pictures drawn when it first opens.
    /// </summary>
    public void Rehearse(Action fill) => _panelHolder?.AddRehearsal(fill);

    public void SetPanelHolder(PanelHolder holder) => (_panelHolder, _animator) = (holder, Get<Animator>());

    public static void SetDarkBackgroundActive(bool value) => DarkBackground?.Object.SetActive(value);

    /// <summary>Locked, it neither closes nor hears of swipes.</summary>
    public virtual void ForbidClose(bool status) => (_closeButtonLocked, _canSwipe) = (status, !status);

    /// <summary>A lesson keeps it open, and nobody looks for a way out.</summary>
    public void KeepOpen(bool status)
    {
        ForbidClose(status);
        Object.GetBelow<WindowFrame>(inactiveToo: true)?.ShowCloseButton(!status);
    }

    public virtual void ForbidOpen(bool status) => OpenForbidden = status;

    /// <summary>Whether an advert may follow when it closes.</summary>
    public void SetInterstitialsTriggerActive(bool value) => _interstitialsTriggerActive = value;

    // ---------- listeners ----------

    /// <summary>Hears that it was asked to close, before anything happens.</summary>
    public virtual void SetOnCloseCalledCallBack(Action listener) => _onCloseCalled.Add(listener);

    public virtual void SetOnCloseCallBack(Action listener) => _onClose.Add(listener);

    public virtual void SetOnOpenCallBack(Action listener) => _onOpen.Add(listener);

    /// <summary>Hears once, when it closes next.</summary>
    public void AddSingleOnClose(Action listener) => _onCloseSingle.Add(listener);

    public void AddSingleOnOpen(Action listener) => _onOpenSingle.Add(listener);

    /// <summary>The player has gone on from here to another window. He comes back when he leaves that one for nothing else.</summary>
    public void ComeBackAfter(PanelBase other)
    {
        if (other == this || !other.Activated) return;
        other._cameFrom = _cameFrom == other ? null : this; // else the two would lead to each other
    }

    public virtual void SetOnSwipeCallBack(Action<(int Horizontal, int Vertical)> listener) => _onSwipe.Add(listener);

    public virtual void OnSwipe(int horizontal, int vertical)
    {
        if (_canSwipe) _onSwipe.Raise((horizontal, vertical));
    }

    // ---------- closing ----------

    /// <summary>A window that may not close now, as during its advert, stays open beneath this one.</summary>
    private void MakeRoom()
    {
        while (ViewHolder.CurrentPanel is { StaysUnderOthers: false })
        {
            var other = ViewHolder.PopPanel()!;
            Replace(other);
            if (!other.Activated || other.CanClose) continue;
            ViewHolder.PushPanel(other);
            return;
        }
    }

    /// <summary>The other one fades behind this one, where it neither veils it nor takes its clicks.</summary>
    private void Replace(PanelBase other)
    {
        if (other.Object.Parent == Object.Parent) other.Object.SiblingIndex = Math.Min(other.Object.SiblingIndex, Object.SiblingIndex);
        other.TrueQuietClose(true);
    }

    private void LieOver(PanelBase other)
    {
        if (other.Object.Parent == Object.Parent) Object.SiblingIndex = Math.Max(other.Object.SiblingIndex, Object.SiblingIndex);
    }

    private void ShowListsFromStart()
    {
        foreach (var list in Object.GetAllBelow<ScrollView>(inactiveToo: true)) list.Position = default;
    }

    /// <summary>Another window in its place may lead back to this one, which then still knows its own way.</summary>
    private void GoBack()
    {
        if (ViewHolder.CurrentPanel is not null) return;
        var window = _cameFrom;
        ForgetWayBack();
        window?.ComeBack();
    }

    private static void PlaceDarkBackground()
    {
        var top = ViewHolder.CurrentPanel;
        bool liesOverOthers = top is { UseDarkBackground: true } && top != ViewHolder.GetFarPanel;
        DarkBackground?.Object.Parent?.Get<Shade>()?.LieUnder(liesOverOthers ? top!.Object : null);
    }

    private bool AcceptClose(bool replaced, bool mute)
    {
        if (!CanClose) return false;
        (_closeWithReplaced, _closeWithMute) = (replaced, mute);
        _onCloseCalled.Raise();
        return true;
    }

    private void BeginClose(bool atOnce, bool skipIntersTrigger)
    {
        if (atOnce)
        {
            CloseImplementation(_closeWithReplaced, _closeWithMute, skipIntersTrigger);
            return;
        }
        IsClosing = true;
        if (IsLeft) InputFeed.WaitFor(this);
        _animator!.SetTrigger(AnimatorCloseTrigger);
        if (IsFullScreenWindow) ViewHolder.PopPanel(this);
    }

    private static void RaiseOnce(ref Listeners listeners)
    {
        var due = listeners;
        listeners = new Listeners();
        due.Raise();
    }
}
