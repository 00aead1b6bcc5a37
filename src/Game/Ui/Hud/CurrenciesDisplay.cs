/*
 * Shows four balances in a row and keeps them up to date. Build makes a purse for each currency
 * and keeps its label; Init then adds a listener to each currency that writes the shortened
 * balance into that label. Build therefore has to come before Init.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Where a display of balances finds them.</summary>
public sealed record CurrenciesDisplayInitData(
    ISoftCurrency SoftCurrency, IHardCurrency HardCurrency, IManagerPointCurrency ManagerPointCurrency, IMedalCurrency MedalCurrency);

/// <summary>Shows four balances on a window that sells something.</summary>
public sealed class CurrenciesDisplay : Component, ILayout
{
    private TextLabel _softCurrencyText = null!, _hardCurrencyText = null!, _managersCurrencyText = null!, _medalsCurrencyText = null!;
    private bool _isInit;

    public void Build(Area area)
    {
        area.AsRow(24).Object.Add(new SizeFitter { Width = true, Height = true });
        _softCurrencyText = area.Purse("currency/soft").Label;
        _hardCurrencyText = area.Purse("currency/hard").Label;
        _managersCurrencyText = area.Purse("currency/manager").Label;
        _medalsCurrencyText = area.Purse("currency/medal").Label;
    }

    /// <summary>From now on it follows the balances.</summary>
    public void Init(CurrenciesDisplayInitData data)
    {
        // Only the first call counts. Another one would add a second set of listeners to the same
        // labels, so it returns, and the currencies given first stay in use.
        if (_isInit) return;
        _isInit = true;
        data.SoftCurrency.AddSoftCurrencyListener(balance => Show(_softCurrencyText, balance));
        data.HardCurrency.AddHardCurrencyListener(balance => Show(_hardCurrencyText, balance));
        data.ManagerPointCurrency.AddManagerCurrencyListener(balance => Show(_managersCurrencyText, balance));
        data.MedalCurrency.AddMedalCurrencyListener(balance => Show(_medalsCurrencyText, balance));
    }

    private static void Show(TextLabel text, double balance) => text.Text = Utils.ShortStringRound(balance);
}
