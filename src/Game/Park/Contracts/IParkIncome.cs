namespace Velmora.Game;

/// <summary>Tells what the park earns by itself, counting only posts whose manager collects.</summary>
public interface IParkIncome
{
    double ParkIncomePerMinute { get; }

    /// <summary>With the park's advert campaign.</summary>
    double ParkIncomePerMinuteWithAdCampaign { get; }
}
