/*
 * Writes the player's figures into the labels that Build has made. UpdateStats replaces them all
 * from one snapshot, while SetOfflineLimit changes only the offline limit; both write the same
 * label, so the later call wins.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How the player stands: income, balances and progress.</summary>
public sealed partial class GeneralStatsView : Component
{
    /// <summary>
    /// Takes whole hours, unlike the seconds in GeneralStats: 2 here stands for 7200 there.
    /// </summary>
    public void SetOfflineLimit(int hours) => _offlineLimit.Say(Phrase.Plain("{0}{1}", hours, Phrase.Of("hours")));

    public void UpdateStats(GeneralStats stats)
    {
        _productionIncome.Say(StatsCards.PerMinute(stats.ProductionIncome));
        _productIncome.Text = Money.Soft(stats.ProductIncome);
        _incomeMultiplier.Text = Money.Of(Money.CoinOf(SoftMoneyButton.CityEvent), $"×{Utils.ShortStringRound(stats.Multiplier)}");
        _medalsCount.Text = Money.Of("currency/medal", $"{stats.MedalBalance}");
        _berryCoinsCount.Text = Money.Of("currency/hard", $"{stats.Currency}");
        _factories.Text = $"{stats.CurrentPrestige}/{stats.MaxPrestige}";
        // The cast drops fractions of a second, so 7200.5 counts as 7200.
        _offlineLimit.Say(Phrase.Time((long)stats.OfflineLimit, TimeFormatter.TimeType.Hours));
        _finishedEvents.Text = $"{stats.FinishedEvents}";
    }
}
