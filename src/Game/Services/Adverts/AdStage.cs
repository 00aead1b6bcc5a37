namespace Velmora.Game;

/// <summary>What adverts of both kinds need of the game around them.</summary>
/// <param name="Ended">Hears of the end of every advert, before the button that asked for it.</param>
/// <param name="Failed">Hears of an advert that did not come.</param>
internal sealed record AdStage(IPause Game, ErrorPanel Errors, IAnalyticsController Analytics, AdCounters Counters, Action Ended, Action Failed)
{
    public void PauseGame(bool paused) => Game.Pause(paused, GamePauseReason.Rewarded);

    public void Explain(ErrorPanel.ErrorType reason) => Errors.ActivateWithType(reason);
}
