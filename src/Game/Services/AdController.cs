namespace Velmora.Game;

/// <summary>Loads and shows adverts.</summary>
[Pending]
public sealed class AdController : IInit, IPause, IDestroy, IInternetUser, IDatabaseUser, IGameDataConsumer, IAdController, IAdSkipTickets
{
    public Type ContainerType => typeof(AdvertisementDataContainer);

    public bool WatchingAd => false;

    public void Init() { }

    public void Pause(bool pauseStatus, GamePauseReason reason) { }

    public void OnDestroy() { }

    public void OnNetworkStateChanged(bool available) { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }
}
