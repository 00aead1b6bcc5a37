/*
 * Keeps one end time, static and so shared by all instances, which IsOver compares with now. Set
 * and SetAfterAd start a wait from the cooldowns if enabled. Pause and Resume carry the rest of a
 * wait over an interruption.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The wait between two adverts that come by themselves. It goes on through changes of scene.</summary>
internal sealed class InterstitialTimer(IDataBase db, Func<BasicGameData.Interstitials> cooldowns, Func<bool> enabled)
{
    private static GameTimestamp? _interstitialTimer;

    private readonly DbValue<bool> _anyAdShown = new(db, "IsAnyAdShownForInters", false, SaveType.CityIndependent);
    private long _interstitialPauseValue;

    static InterstitialTimer() => Host.AddReset(nameof(InterstitialTimer), static () => _interstitialTimer = null);

    public bool IsSet => _interstitialTimer is not null;

    public bool IsOver => _interstitialTimer is { } end && GameTime.Now.IsAfter(end);

    public void Set()
    {
        if (enabled()) Wait(_anyAdShown.Value ? cooldowns().AfterFirstShowCooldown : cooldowns().FirstShowCooldown);
    }

    public void SetAfterAd()
    {
        // Saved before Set, which then picks AfterFirstShowCooldown.
        if (enabled()) _anyAdShown.Save(true);
        Set();
    }

    public void Pause()
    {
        // The end time stays, so IsOver can still turn true meanwhile; a wait already past is
        // noted as 0.
        if (_interstitialTimer is { } end) _interstitialPauseValue = Math.Max(0, GameTime.Now.SecondsUntil(end));
    }

    public void Resume(bool fromTutorial)
    {
        // With 40 seconds noted and a minimum of 60, a lesson gives 60, anything else 40.
        if (IsSet) Wait(Math.Max(_interstitialPauseValue, fromTutorial ? cooldowns().AfterTutorialStepMinimumCooldown : 0));
        else Set();
    }

    private static void Wait(long seconds) => _interstitialTimer = GameTime.Now.AddSeconds(seconds);
}
