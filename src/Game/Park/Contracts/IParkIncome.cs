namespace Velmora.Game;

/// <summary>Tells what the park earns by itself, counting only posts whose manager collects, and when there is something to collect.</summary>
public interface IParkIncome
{
    double ParkIncomePerMinute { get; }

    /// <summary>With the park's advert campaign.</summary>
    double ParkIncomePerMinuteWithAdCampaign { get; }

    /// <inheritdoc cref="TradePosts.SecondsUntilReward"/>
    long SecondsUntilReward { get; }
}
