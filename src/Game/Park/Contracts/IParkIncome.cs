namespace Velmora.Game;

/// <summary>Tells what the park earns by itself, counting only posts whose manager collects.</summary>
public interface IParkIncome
{
    double ParkIncomePerMinute { get; }

    /// <summary>With the park's advert campaign.</summary>
    double ParkIncomePerMinuteWithAdCampaign { get; }

    /// <summary>Credits that are yet to come in for the next chest tickets; 0 when today brings no more.</summary>
    double CreditsUntilTickets { get; }
}
