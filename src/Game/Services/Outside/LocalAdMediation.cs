using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows adverts of the game's own, and takes as long for it as others do. They earn nothing.</summary>
public sealed class LocalAdMediation : IAdMediation
{
    /// <summary>Milliseconds.</summary>
    private const int LoadTime = 1000, SlowLoadTime = 60_000;

    private readonly Dictionary<string, AdInfo.AdType> _ready = [];
    private HashSet<string> _loading = [];
    private AdvertScreen? _next;
    private int _film = Chance.New().Range(0, Film.All.Count);

    public event Action<AdReport>? Reported;

    public event Action<AdRevenue>? RevenuePaid;

    public enum Mood
    {
        Fine,

        /// <summary>Takes a minute for every advert.</summary>
        Slow,
        WithoutAdverts,

        /// <summary>Has adverts, but fails to show them.</summary>
        WithoutScreen,
    }

    public string Name => "local";

    public bool IsStarted { get; private set; }

    /// <summary>Testers and tests choose what goes wrong. The adverts at hand and on their way are dropped, so that it shows at once.</summary>
    public Mood Today
    {
        get;
        set
        {
            field = value;
            _ready.Clear();
            _loading = [];
        }
    }

    public void ShowDebugger() => ViewHolder.GetView<MediationDebuggerWindow>()?.Open(this);

    public void Configure(string key, bool userConsent) { }

    public async void Start(Action onStarted)
    {
        await Platform.Distance();
        IsStarted = true;
        onStarted();
    }

    public async void Load(AdInfo.AdType type, string unit)
    {
        var batch = _loading;
        Prepare();
        if (IsReady(unit) || !batch.Add(unit)) return;
        await Host.Delay(Today == Mood.Slow ? SlowLoadTime : LoadTime);
        if (batch != _loading) return;
        _loading.Remove(unit);
        if (Today != Mood.WithoutAdverts) _ready[unit] = type;
        Report(type, unit, IsReady(unit) ? AdMoment.Loaded : AdMoment.LoadFailed);
    }

    public bool IsReady(string unit) => _ready.ContainsKey(unit);

    public async void Show(string unit)
    {
        if (!_ready.Remove(unit, out var type)) return;
        await Platform.Distance();
        if (Today == Mood.WithoutScreen)
        {
            Report(type, unit, AdMoment.DisplayFailed);
            return;
        }
        RevenuePaid?.Invoke(new AdRevenue(0, "town", unit, "", $"{type}"));
        Prepare().Open(type == AdInfo.AdType.Rewarded, watched =>
        {
            if (watched && type == AdInfo.AdType.Rewarded) Report(type, unit, AdMoment.Rewarded);
            Report(type, unit, AdMoment.Hidden);
        });
    }

    /// <summary>The screen that waits for the next advert: each time another film. It ends with its scene, and a new one is made.</summary>
    private AdvertScreen Prepare()
    {
        if (!_next.Exists()) _next = AdvertScreen.Prepare(Film.All[_film++ % Film.All.Count]);
        return _next;
    }

    private void Report(AdInfo.AdType type, string unit, AdMoment moment) =>
        Reported?.Invoke(new AdReport(moment, type, unit, moment is AdMoment.LoadFailed or AdMoment.DisplayFailed ? $"{Today}" : ""));
}
