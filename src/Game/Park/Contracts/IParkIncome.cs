namespace Velmora.Game;

/// <summary>Tells what the park earns by itself: only posts whose manager collects are counted.</summary>
public interface IParkIncome
{
    double ParkIncomePerMinute { get; }

    /// <summary>With the park's advert campaign, and with the office.</summary>
    double ParkIncomePerMinuteWithAdCampaign { get; }
}
