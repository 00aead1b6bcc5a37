using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Loads and shows adverts.</summary>
[Pending]
public sealed class AdController : IInit, IPause, IDestroy, IInternetUser, IDatabaseUser, IGameDataConsumer, IAdController, IAdSkipTickets
{
    public Type ContainerType => typeof(AdvertisementDataContainer);

    public bool WatchingAd => false;

    /// <summary>Starts the service that brings the adverts.</summary>
    public static void InitializeMaxSdk() => Platform.AdMediation.Start(Platform.Consent.CanRequestAds, static () => Log.EmptyTraceLog("ADVERTS ARE READY", JournalLevel.Error));

    /// <summary>Calls back when the advert is over, or at once when none is shown.</summary>
    public static void ShowInterstitialAd(AdInfo info, Action callback) => callback();

    /// <summary>Calls back with what became of the advert.</summary>
    public static void ShowRewardedAd(AdInfo info, Action<AdWatchResult> callback) => callback(AdWatchResult.Watched);

    public void Init() { }

    public void Pause(bool pauseStatus, GamePauseReason reason) { }

    public void OnDestroy() { }

    public void OnNetworkStateChanged(bool available) { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }
}
