using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows adverts of the game's own, and takes as long for it as others do.</summary>
public sealed class LocalAdMediation : IAdMediation
{
    private const int LoadTime = 1000;

    private readonly Dictionary<string, AdInfo.AdType> ready = [];

    public event Action<AdReport>? Reported;

    public enum Mood
    {
        Fine,

        /// <summary>Takes a minute for every advert.</summary>
        Slow,
        WithoutAdverts,
        WithoutScreen,
    }

    public bool IsStarted { get; private set; }

    /// <summary>Testers and tests choose what goes wrong.</summary>
    public Mood Today { get; set; }

    public async void Start(bool userConsent, Action onStarted)
    {
        await Host.NextFrame();
        IsStarted = true;
        onStarted();
    }

    public async void Load(AdInfo.AdType type, string unit)
    {
        await Host.Delay(Today == Mood.Slow ? 60 * LoadTime : LoadTime);
        if (Today != Mood.WithoutAdverts) ready[unit] = type;
        Report(type, unit, IsReady(unit) ? AdMoment.Loaded : AdMoment.LoadFailed);
    }

    public bool IsReady(string unit) => ready.ContainsKey(unit);

    public async void Show(string unit)
    {
        if (!ready.Remove(unit, out var type)) return;
        await Host.NextFrame();
        if (Today == Mood.WithoutScreen)
        {
            Report(type, unit, AdMoment.DisplayFailed);
            Report(type, unit, AdMoment.Hidden);
            return;
        }
        AdvertScreen.Open(watched =>
        {
            if (watched && type == AdInfo.AdType.Rewarded) Report(type, unit, AdMoment.Rewarded);
            Report(type, unit, AdMoment.Hidden);
        });
    }

    private void Report(AdInfo.AdType type, string unit, AdMoment moment) =>
        Reported?.Invoke(new AdReport(moment, type, unit, moment is AdMoment.LoadFailed or AdMoment.DisplayFailed ? $"{Today}" : ""));
}
