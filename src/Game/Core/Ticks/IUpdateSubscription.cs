namespace Velmora.Game;

/// <summary>Calls back while the game runs. Each call gives a handle to pause or end it.</summary>
public interface IUpdateSubscription
{
    /// <summary>Calls every so many seconds, and makes up for periods that were missed.</summary>
    IUpdateCoroutine Every(float seconds, Action action);

    /// <summary>Calls in every frame in which the condition holds, or only in the first.</summary>
    IUpdateCoroutine On(Func<bool> condition, Action action, bool once);

    /// <summary>Calls a single time.</summary>
    IUpdateCoroutine OnceAfter(float seconds, Action action);
}
