namespace Velmora.Game;

/// <summary>Raises the income for a while in return for adverts.</summary>
public interface IAdCampaign
{
    /// <summary>Also when its end has passed, until somebody looks.</summary>
    bool Active { get; }

    /// <summary>What it multiplies the income of an absence by.</summary>
    double OfflineIncomeMod { get; }

    GameTimestamp CampaignEndTime { get; }
}
