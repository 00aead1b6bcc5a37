using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How the player stands: income, balances and progress.</summary>
public sealed partial class GeneralStatsView : Component
{
    public void SetOfflineLimit(int hours) => _offlineLimit.Text = TimeFormatter.AddTimeText(hours, TimeFormatter.TimeType.Hours);

    public void UpdateStats(GeneralStats stats)
    {
        _productionIncome.Text = "<sprite=0>  " + LocalizationController.Localize("income.pm.UI", Utils.ShortString(stats.ProductionIncome));
        _productIncome.Text = $"<sprite=0>  {Utils.ShortString(stats.ProductIncome)}";
        _incomeMultiplier.Text = $"<sprite=0>  x{stats.Multiplier:##}";
        _medalsCount.Text = $"<sprite=3>  {stats.MedalBalance}";
        _berryCoinsCount.Text = $"<sprite=1>  {stats.Currency}";
        _factories.Text = $"{stats.CurrentPrestige}/{stats.MaxPrestige}";
        _offlineLimit.Text = TimeFormatter.CreateTimeText((long)stats.OfflineLimit, TimeFormatter.TimeType.Hours);
        _finishedEvents.Text = $"{stats.FinishedEvents}";
    }
}
