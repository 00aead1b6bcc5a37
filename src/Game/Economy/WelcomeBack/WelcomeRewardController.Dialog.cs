using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The window with the reward, and the three ways to take it.</summary>
public sealed partial class WelcomeRewardController
{
    private const string ActionGroup = "comeback";

    /// <summary>How often the reward is paid, and how the reports call it, by <see cref="IncreaseType"/>.</summary>
    private static readonly (int Times, string ActionName)[] Increases = [(1, "simple"), (2, "by adv"), (3, "by gold")];

    [Inject] private ISoftCurrency _softCurrency = null!;
    [Inject] private IHardCurrency _hardCurrency = null!;

    private readonly Listeners _onNewSessionReturned = new();

    public event Action? OnNewSessionReturned { add => _onNewSessionReturned.Add(value!); remove => _onNewSessionReturned.Remove(value!); }

    private int HardPrice => _data.Default.OfflineMultPriceData.HardPrice;

    private void PrepareDialog()
    {
        if (_dialog is null) return;
        _dialog.SetAcceptCallBack(() => Accept(IncreaseType.Simple));
        _dialog.SetMultiplyCallBacks(isPark: false, () => Accept(IncreaseType.Double), AcceptForCrystals);
        _dialog.SetOnCloseCallBack(OnDialogClosed);
        _vipClub.SetOnPurchasedStateChangedCallback(ShowVipClub);
        ShowVipClub();
    }

    private void FillDialog()
    {
        UpdateManagerBoughtUI();
        _dialog!.SetTime(AbsentTimeSeconds, TimeLimitInSeconds);
        _dialog.SetButtonsActive(true);
        _dialog.SetX3Price(HardPrice, _hardCurrency.HardCurrencyAvailable(HardPrice));
        _dialog.SetReceivedCurrency(_currentReward);
    }

    private void ShowVipClub() => _dialog!.SetVipClubBought(_vipClub.Purchased, _cityEvents.InEventCity, _vipClub.Type);

    /// <summary>One write of the file brings the money and takes the income that it was paid for.</summary>
    private void Accept(IncreaseType increaseType)
    {
        if (IsRewardTaken) return;
        IsRewardTaken = true;
        var (times, actionName) = Increases[(int)increaseType];
        double amount = times * _currentReward;
        _currentMaxIncome.SaveWithNext(0);
        _softCurrency.AddSoftCurrency(ActionGroup, actionName, amount);
        Save();
        _absentSeconds = 0;
        if (FirstTimeShow) _onNewSessionReturned.Raise();
        if (increaseType != IncreaseType.Simple) ShowIncrease(amount, increaseType);
    }

    private void AcceptForCrystals()
    {
        if (!IsRewardTaken && _hardCurrency.HardCurrencyPurchase(ActionGroup, ActionGroup, ActionGroup, HardPrice)) Accept(IncreaseType.Triple);
    }

    private void ShowIncrease(double amount, IncreaseType increaseType)
    {
        _dialog!.SetButtonsActive(false);
        _dialog.SetReceivedCurrency(amount);
        _dialog.RewardIncrease(true, increaseType);
        _updates.OnceAfter(Delay, _dialog.Close);
    }

    /// <summary>Whoever closes the window in another way takes the reward as it is.</summary>
    private void OnDialogClosed()
    {
        Accept(IncreaseType.Simple);
        ShowPopups();
    }
}
