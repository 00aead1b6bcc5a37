/*
 * Looks at the factory's money, the statistics and the prestige window under a locale that writes
 * decimals with a comma. The starting money is chosen so that its shortened form shows that comma.
 */
using System.Numerics;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class EconomyTour() : TourCase(typeof(PrestigeWindow), typeof(StatisticsView))
{
    protected override Vector2 Shape => RealGame.Wide;

    protected override GameSetup Setup => new() { Money = 12_345 };

    protected override string Locale => RealGame.LocaleWithDecimalComma;

    protected override void Play()
    {
        Read("factory");
        // 12,345 is shortened to thousands, so its text begins 12,3; a decimal point would fail
        // here.
        Assert.Contains(Game.Texts(nameof(CurrencyPanelView)), static text => text.Contains("12,3", StringComparison.Ordinal));
        LookAtMoney();
        Visit<StatisticsView>(nameof(ActivateProductionWindowButton), nameof(ActivateStatisticsWindowButton));
        Visit<PrestigeWindow>(nameof(ActivatePrestigeWindowButton));
    }

    private void LookAtMoney()
    {
        const string Arrow = $"{nameof(CurrenciesDropdown)}/Button", Menu = $"{nameof(CurrenciesDropdown)}/column";
        Game.Click(Arrow);
        Game.See(Menu);
        Game.Picture("money");
        // The same arrow opens and closes the column.
        Game.Click(Arrow);
        Game.SeeNo(Menu);
    }
}
