/*
 * Stands between the pass controller and its views. Start has to run first and only once: it makes
 * _prizes, which FillWindows needs, and subscribes to the clicks. From then on data flows one way,
 * from the season, track, tasks and premium of the controller through small records into the
 * window and dialogs, and clicks flow back to the controller. The Refresh methods leave a closed
 * window alone, and OnOpened makes up for it.
 */
namespace Velmora.Game;

/// <summary>Keeps the button of the HUD and the windows of the pass up to date, and hands their clicks to the rules.</summary>
internal sealed class PassPresenter(BattlePassController pass)
{
    [Inject] private IShop _shop = null!;
    [Inject] private IGetManager _managers = null!;
    [Inject] private IParkCityState _park = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private ActivateBattlePassPanelButton _button = null!;
    [Inject] private BattlePassWindow _window = null!;
    [Inject] private PurchaseBPPopUp _premiumPopup = null!;
    [Inject] private PassRankPopup _rankPopup = null!;
    [Inject] private PassResetPopup _resetPopup = null!;

    private PassPrizes _prizes = null!;

    /// <summary>
    /// Asked only when the HUD button is clicked; the return to the window after a box calls
    /// Activate directly and skips it.
    /// </summary>
    private bool CanShowOtherPanels =>
        !QuietMoment.IsPlayerBusy && !QuietMoment.IsRewardShowing && !_tutorial.IsShowingTutorial && !_park.IsParkActive;

    public void Start(IEnumerable<BattlePassRewardsData> table)
    {
        _prizes = new(new OfferPrizes(_shop.Data, _managers.GetManagerByID));
        var premium = _prizes.PremiumOf(table);
        _window.ShowRules(pass.Season.Data, premium);
        _premiumPopup.ShowRewards(premium);

        _button.SetButtonCallback(TryOpen);
        _park.AddOnParkActiveStateChangedListener(_ => RefreshButton());
        _window.SetOnOpenCallBack(OnOpened);
        _window.Rehearse(OnOpened);
        // These handlers are not removed again, so a second Start would make one click act twice.
        _window.RewardClicked += TakeReward;
        _window.PremiumClicked += _premiumPopup.Activate;
        _window.RankClicked += _rankPopup.Activate;
        _window.ResetClicked += _resetPopup.Activate;
        _rankPopup.Confirmed += pass.TryPurchaseRang;
        _resetPopup.Confirmed += pass.ResetBattlePass;

        RefreshButton();
        FillWindows();
    }

    /// <summary>A closed window catches up when it opens.</summary>
    public void Refresh()
    {
        RefreshButton();
        if (_window.Activated) FillWindows();
    }

    public void RefreshTasks()
    {
        if (_window.Activated) FillTasks();
    }

    public void RefreshTimers()
    {
        if (_window.Activated) _window.ShowTimers(pass.Season.SecondsLeft, pass.Tasks.SecondsToRenewal);
    }

    public void ShowPremiumBought()
    {
        if (_premiumPopup.Activated) _premiumPopup.CloseWithoutAdvert();
        // Reads the ownership from the controller, so that has to be set before this call for the
        // banner to change.
        Refresh();
    }

    public void CloseWindows()
    {
        // The dialogs come before the window that they lie over, so it is closed last.
        foreach (var window in (PanelBase[])[_premiumPopup, _rankPopup, _resetPopup, _window])
            if (window.Activated) window.CloseWithoutAdvert();
    }

    private void TryOpen()
    {
        if (CanShowOtherPanels) _window.Activate();
    }

    private void OnOpened()
    {
        FillWindows();
        RefreshTimers();
        // Follows FillWindows, so that the scroll meets the track just shown. Refresh does not
        // scroll, which keeps the track in place while the player looks at it.
        _window.UpdateScroll(pass.Track.Focus);
    }

    /// <summary>The show of a box takes the place of the window, which comes back after it.</summary>
    private void TakeReward(int level, bool isPremium)
    {
        // The controller answers false when the reward could not be taken, and the window then
        // tells the player why.
        if (!pass.TakeReward(level, isPremium, afterBoxes: _window.Activate)) _window.SayManagerIsMissing();
    }

    private void RefreshButton()
    {
        _button.SetVisible(pass.IsOn && pass.CanActivateBP && !_park.IsParkActive);
        _button.Caption.Say("pass.hud", pass.Season.Level);
        // The sticker needs at least one reward that is open to be taken.
        _button.ShowSticker(pass.Track.OpenCount > 0);
    }

    private void FillWindows()
    {
        var (season, track, premium) = (pass.Season, pass.Track, pass.Premium);
        _window.ShowStanding(new(season.Level, season.Points, season.Data.LevelsPoints, season.RangPrice, track.CanRestart));
        // Each level is split into its free and its premium side here, so the window gets finished
        // tiles and asks the controller nothing.
        _window.ShowTrack([.. track.Levels.Select(level => new PassLevel(level.Level, SideOf(level, false), SideOf(level, true)))], season.Level);
        _window.ShowPremium(premium.IsOwned, premium.Tickets);
        _premiumPopup.ShowFirstPurchase(premium.WasNeverBought);
        _rankPopup.Show(season.Level, season.RangPrice);
        FillTasks();
    }

    private void FillTasks() => _window.ShowTasks([.. pass.Tasks.Shown.Select(PassTask.Of)]);

    private PassSide SideOf(BattlePassRewardSnapshot level, bool isPremium) =>
        _prizes.SideOf(pass.Track.RewardOf(level, isPremium), isPremium, pass.Track.StateOf(level, isPremium));
}
