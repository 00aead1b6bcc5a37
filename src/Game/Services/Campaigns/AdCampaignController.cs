namespace Velmora.Game;

/// <summary>The advert campaign of one location: for a while, adverts raise its income.</summary>
[Pending]
public sealed class AdCampaignController : IAdCampaign, ISavable, IResetEventData, ITutorialControlled
{
    public bool Active => false;

    public double OfflineIncomeMod => 1;

    public GameTimestamp CampaignEndTime => default;

    public void Save() { }

    public void Reset() { }

    public void ResetEventData(ICityEvent startedEvent) { }

    public long CampaignTimeRemaining => 0;

    public GameTimestamp CampaignStartTime => default;

    public void SetProcessStatus(bool canProcess) { }
}
