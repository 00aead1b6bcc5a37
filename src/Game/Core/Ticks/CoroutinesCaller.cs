namespace Velmora.Game;

/// <summary>Calls everything that was subscribed, in the order in which it came.</summary>
internal sealed class CoroutinesCaller : IUpdateSubscription
{
    private readonly List<UpdateCoroutine> _coroutines = [];

    public IUpdateCoroutine Every(float seconds, Action action) => Add(new TimeUpdatedCoroutine(seconds, action, once: false));

    public IUpdateCoroutine On(Func<bool> condition, Action action, bool once) => Add(new ConditionUpdatedCoroutine(condition, action, once));

    public IUpdateCoroutine OnceAfter(float seconds, Action action) => Add(new TimeUpdatedCoroutine(seconds, action, once: true));

    public void Tick()
    {
        // What a call subscribes has its turn in the same frame.
        for (int i = 0; i < _coroutines.Count; i++) _coroutines[i].TryCall();
        _coroutines.RemoveAll(static coroutine => coroutine.State == CoroutineState.DISPOSED);
    }

    private UpdateCoroutine Add(UpdateCoroutine coroutine)
    {
        _coroutines.Add(coroutine);
        return coroutine;
    }
}
