/*
 * Carries one interstitial from request to end. TryShow pauses the game and starts the advert;
 * Hear takes the reports on it and leads to End, which resumes the game. IsShowing ties them
 * together: while it is true, new requests are refused, and only then do hiding and failure end
 * anything.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows an advert between two windows, if one is at hand.</summary>
internal sealed class InterstitialAds(AdStage stage)
{
    private Action? _onOver;

    public AdUnits Units { get; } = AdUnits.Interstitial();

    public bool IsShowing { get; private set; }

    public bool TryShow(AdInfo info, Action? onOver)
    {
        Journal.Log("Interstitial ad request");
        // On false, onOver is neither kept nor called. Prepare stands last because it may start a
        // load.
        if (!Platform.Network.IsReachable || IsShowing || !Platform.AdMediation.IsStarted || !Units.Prepare())
        {
            Journal.Log("Interstitial ad not initialized");
            return false;
        }
        Journal.Log("Interstitial ad showing");
        _onOver = onOver;
        IsShowing = true;
        stage.PauseGame(true);
        stage.Analytics.OnInterstitialAdAction(info);
        Units.Show();
        return true;
    }

    public void Hear(AdReport report)
    {
        switch (report.Moment)
        {
            case AdMoment.Loaded:
                Log.EmptyTraceLog("Interstitial ad loaded");
                break;
            case AdMoment.Hidden when IsShowing:
                End(completed: true);
                break;
            // The guard covers both moments, so a load that fails with no advert showing is
            // ignored.
            case AdMoment.LoadFailed or AdMoment.DisplayFailed when IsShowing:
                stage.Failed();
                Log.EmptyTraceLog($"Failed to load interstitial ad, error code: {report.Error}", JournalLevel.Error);
                stage.Explain(ErrorPanel.ErrorType.NoAd);
                End(completed: false);
                break;
        }
    }

    private void End(bool completed)
    {
        Journal.Log("Interstitial ad after");
        stage.Ended();
        // IsShowing is still true here, so a callback that asks for another advert is refused and
        // cannot replace _onOver.
        if (_onOver is not null) Isolated.Run(_onOver);
        _onOver = null;
        IsShowing = false;
        stage.PauseGame(false);
        Units.LoadAll();
        if (completed) stage.Counters.CountWatched();
    }
}
