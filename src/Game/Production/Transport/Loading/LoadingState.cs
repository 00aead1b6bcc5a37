using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Takes things from a store until the vehicle is full or nothing more comes.</summary>
public sealed class LoadingState(BaseLoaderStateMachine loader) : EmptyState
{
    /// <summary>Seconds to wait for more.</summary>
    private const float Patience = 1;

    private float _stateTime;

    public override void Enter()
    {
        loader.SoundArrival();
        _stateTime = Patience;
        if (loader.CanLoad) Tick();
        else loader.Leave();
    }

    public override void Tick()
    {
        if (loader.IsServed) return;
        if (loader.CargoToTake is >= 1 and var count)
        {
            loader.Take(count, loader.BeginService(this, OnLoaded));
            return;
        }
        _stateTime -= Clock.Delta;
        if (_stateTime < 0) loader.Leave();
    }

    private void OnLoaded()
    {
        if (loader.IsFull) loader.Leave();
        else _stateTime = Patience;
    }
}
