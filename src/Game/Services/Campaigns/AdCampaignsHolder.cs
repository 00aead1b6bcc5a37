namespace Velmora.Game;

/// <summary>Runs one advert campaign for the factory and one for the park.</summary>
[Pending]
public sealed class AdCampaignsHolder : IInit, IFixedTick, IDatabaseUser, IGameDataConsumer, ISavable, IAdCampaignsHolder, ITutorialControlled
{
    /// <summary>The campaigns are controllers of their own, which come before this one in every hook.</summary>
    public AdCampaignsHolder()
    {
        EntryPoint.DirectCreate<AdCampaignController>();
        EntryPoint.DirectCreate<AdCampaignController>();
    }

    public Type ContainerType => typeof(BasicGameDataContainer);

    public void Init() { }

    public void FixedTick() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }

    public IAdCampaign? AdCampaignAt(GameLocation location) => null;
}
