namespace Velmora.Game;

/// <summary>Runs the park.</summary>
[Pending]
public sealed class ParkCityController :
    IInit, IPause, IExit, ITick, IDatabaseUser, IGameDataConsumer, ISavable, IParkCityTradePosts, IParkCityState, IParkIncome, ICurrentLocation,
    IParkTradePostsWindow, IParkDecoration, IParkOfflineManager, IEconomist, ITutorialControlled
{
    public Type ContainerType => typeof(ParkCityDataContainer);

    public bool IsParkActive => false;

    public bool IsParkUnlocked => false;

    public void Init() { }

    public void Pause(bool pauseStatus, GamePauseReason reason) { }

    public void OnExit() { }

    public void Tick() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }

    public void UnlockTradePost(string id) { }

    public void WelcomeRewardCheatCdToggle(bool value) { }

    public float GetTradePostEffectValue(ParkTradePostEffectType type, string entity) => type is ParkTradePostEffectType.Income or ParkTradePostEffectType.Speed ? 1 : 0;

    public void UpdateManagerBoughtUI() { }

    public void AddOnParkActiveStateChangedListener(Action<bool> listener) { }

    public void EnableDecorationsWindow() { }

    public IReadOnlyList<ParkTradePost> GetTradePosts(ParkTradePostEffectType type, string entity) => [];

    public void EnableTradePostsWindow(string? focusOn = null) { }

    public GameLocation CurrentLocation => GameLocation.Factory;

    public bool IsTradePostBuilt(string id) => false;

    public double ParkIncomePerMinute => 0;

    public double ParkIncomePerMinuteWithAdCampaign => 0;

    public bool IsManagerActive => false;

    public void EnableManager() { }

    public bool IsEconomistPurchased => false;

    public void SetEconomistState(bool value) { }

    public bool IsDecorationPurchased(string id) => false;

    public void PurchaseDecoration(string id) { }

    public void GoToPark() { }
}
