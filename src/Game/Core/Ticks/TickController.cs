namespace Velmora.Game;

/// <summary>
/// Turns the frames of a loaded game into the ticks of its controllers, all at one game time. Also calls what was subscribed, and tells
/// when the network comes and goes.
/// </summary>
public sealed class TickController : IUpdateSubscription
{
    [Inject] private ITick[] _ticks = [];
    [Inject] private ILateTick[] _lateTicks = [];
    [Inject] private IFixedTick[] _fixedTicks = [];
    [Inject] private IInternetUser[] _internetUsers = [];

    private readonly CoroutinesCaller _coroutines = new();
    private bool _internetAvailable;

    /// <summary>Looks for the network now and then every second.</summary>
    public void Init()
    {
        Every(1, CheckInternet);
        CheckInternet();
    }

    public void Tick()
    {
        GameTime.Cache();
        foreach (var user in _ticks) user.Tick();
    }

    public void TickCoroutines() => _coroutines.Tick();

    public void FixedTick()
    {
        GameTime.Cache();
        foreach (var user in _fixedTicks) user.FixedTick();
    }

    public void LateTick()
    {
        foreach (var user in _lateTicks) user.LateTick();
    }

    public IUpdateCoroutine Every(float seconds, Action action) => _coroutines.Every(seconds, action);

    public IUpdateCoroutine On(Func<bool> condition, Action action, bool once) => _coroutines.On(condition, action, once);

    public IUpdateCoroutine OnceAfter(float seconds, Action action) => _coroutines.OnceAfter(seconds, action);

    private void CheckInternet()
    {
        // Behind the loading screen its own checks have the first word.
        bool known = LoadCanvas.UsingLoadingScreen && InternetConnectionChecker.ConnectionEstablished != _internetAvailable;
        bool available = known ? InternetConnectionChecker.ConnectionEstablished : InternetConnectionChecker.CheckConnection();
        if (available == _internetAvailable) return;

        _internetAvailable = available;
        Log.EmptyTraceLog(available ? "Network available" : "Network lost");
        foreach (var user in _internetUsers) user.OnNetworkStateChanged(available);
        if (available && !known) GameTime.TrySyncTime(1);
    }
}
