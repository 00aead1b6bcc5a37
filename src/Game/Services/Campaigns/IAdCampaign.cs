namespace Velmora.Game;

/// <summary>Raises the income of a location for a while in return for adverts. Who asks for one without a location gets the factory's.</summary>
public interface IAdCampaign
{
    /// <summary>Also when its end has passed, until the next check.</summary>
    bool Active { get; }

    /// <summary>Seconds; negative when the end has passed, 0 without one.</summary>
    long CampaignTimeRemaining { get; }

    /// <summary>What it multiplies the income of an absence by.</summary>
    double OfflineIncomeMod { get; }

    GameTimestamp CampaignEndTime { get; }

    /// <summary>Those that were watched for its next box.</summary>
    int AdvertsForBox => 0;
}
