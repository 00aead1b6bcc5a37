using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The manager who lets more of an absence be paid.</summary>
public sealed partial class WelcomeRewardController
{
    [Inject] private IParkOfflineManager _parkManager = null!;
    [Inject] private IAddCheatTab _cheats = null!;

    private DbValue<bool> _isManagerBought = null!, _noCooldown = null!, _forceSkip = null!;

    public bool IsManagerActive => _isManagerBought.Value;

    /// <summary>The cities of events have an offer of their own instead.</summary>
    public void EnableManager()
    {
        _isManagerBought.Save(!_cityEvents.InEventCity);
        UpdateManagerBoughtUI();
    }

    public void CancelManager()
    {
        _isManagerBought.Save(false);
        UpdateManagerBoughtUI();
    }

    /// <summary>An open window pays for the new limit at once.</summary>
    public void UpdateManagerBoughtUI()
    {
        _parkManager.UpdateManagerBoughtUI();
        if (_dialog is null) return;
        bool isHired = _cityEvents.InEventCity ? _shop.GetEventStartOfferOfflineMod > 0 : IsManagerActive;
        var offer = _data.EventStartOfferData;
        _dialog.SetManagerBought(isHired, _cityEvents.InEventCity, _vipClub.Purchased ? offer.OfflineIncomeModVip : offer.OfflineIncomeModNoVip);
        if (!IsWindowActive || IsRewardTaken) return;
        _currentReward = Reward;
        _dialog.SetTime(AbsentTimeSeconds, TimeLimitInSeconds);
        _dialog.SetReceivedCurrency(_currentReward);
    }

    private void AddCheats()
    {
        _cheats.RegisterTab(new CheatTab("Shop",
            new ButtonCheatItem("Buy Manager", EnableManager, Colour.White),
            new ButtonCheatItem("Fire Manager", CancelManager, Colour.White)));
        _cheats.RegisterTab(new CheatTab("Extras",
            new ToggleCheatItem("Welcome reward no cd", SwitchCooldown, Colour.White, _noCooldown.Value),
            new ToggleCheatItem("Welcome reward force skip", _forceSkip.Save, Colour.White, _forceSkip.Value),
            new ButtonCheatItem("Unlock FPS", static () => Host.TargetRate = 0, Colour.White)));
    }

    private void SwitchCooldown(bool isOff)
    {
        _noCooldown.Save(isOff);
        _park.WelcomeRewardCheatCdToggle(isOff);
    }
}
