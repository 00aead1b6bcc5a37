using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Takes one request for an advert with a reward from the wait, over the screen, to its answer. The game is paused while the advert shows.
/// </summary>
internal sealed class RewardedAds(AdStage stage, IUpdateSubscription updates)
{
    private (AdInfo Info, Action<AdWatchResult> Answer)? _request;
    private IUpdateCoroutine? _waiting;

    /// <summary>Tells whether the advert was watched.</summary>
    public event Action<bool>? Ended;

    public AdUnits Units { get; } = AdUnits.Rewarded();

    public bool IsPending => _request is not null;

    public bool IsShowing { get; private set; }

    /// <param name="patience">Seconds that an advert may take to load.</param>
    public void Request(AdInfo info, Action<AdWatchResult> answer, int patience)
    {
        Journal.Log("Rewarded ad request");
        _request = (info, answer);
        if (Units.Prepare()) Show();
        else _waiting = updates.OnceAfter(patience, GiveUp);
    }

    public void Hear(AdReport report)
    {
        switch (report.Moment)
        {
            case AdMoment.Loaded:
                Log.EmptyTraceLog("Rewarded ad loaded");
                if (IsPending && !IsShowing) Show();
                break;
            case AdMoment.Rewarded or AdMoment.Hidden when IsShowing:
                End(watched: report.Moment == AdMoment.Rewarded);
                break;
            case AdMoment.LoadFailed:
                stage.Failed();
                Fail(report.Error, concernsRequest: _waiting is not null);
                break;
            case AdMoment.DisplayFailed:
                Fail(report.Error, concernsRequest: IsPending);
                break;
        }
    }

    private void Show()
    {
        Journal.Log("Rewarded ad showing");
        stage.Analytics.OnAdAction(_request!.Value.Info, "-");
        StopWaiting();
        IsShowing = true;
        stage.PauseGame(true);
        Units.Show();
        stage.Counters.CountRewardedStart();
    }

    /// <summary>An advert that comes later is kept for the next request.</summary>
    private void GiveUp()
    {
        StopWaiting();
        stage.Explain(ErrorPanel.ErrorType.AdLoadingTooSlow);
        Answer(AdWatchResult.NotWatched);
        Units.LoadUsual();
    }

    private void Fail(string error, bool concernsRequest)
    {
        Log.EmptyTraceLog($"Failed to load rewarded ad, error code: {error}", JournalLevel.Error);
        Log.EmptyTraceLog($"Fail simple {IsShowing}", JournalLevel.Error);
        if (!concernsRequest) return;
        StopWaiting();
        stage.Explain(ErrorPanel.ErrorType.NoAd);
        End(watched: false);
    }

    private void End(bool watched)
    {
        Log.EmptyTraceLog("Rewarded ad after");
        stage.Ended();
        bool wasShowing = IsShowing;
        Answer(watched ? AdWatchResult.Watched : AdWatchResult.NotWatched);
        Units.LoadAll();
        Isolated.Run(() => Ended?.Invoke(watched));
        if (watched) stage.Counters.CountRewarded();
        if (wasShowing) stage.PauseGame(false); // the last, as it may lead to a new scene
    }

    /// <summary>A requester that throws must not leave the game paused.</summary>
    private void Answer(AdWatchResult result)
    {
        Isolated.Run(result, _request!.Value.Answer);
        _request = null;
        IsShowing = false;
    }

    private void StopWaiting()
    {
        _waiting?.Dispose();
        _waiting = null;
    }
}
