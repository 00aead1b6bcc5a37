namespace Velmora.Game;

/// <summary>Tells what the park earns.</summary>
public interface IParkIncome
{
    /// <summary>Of the trade posts that collect by themselves.</summary>
    double ParkIncomePerMinute { get; }

    double ParkIncomePerMinuteWithAdCampaign { get; }
}
