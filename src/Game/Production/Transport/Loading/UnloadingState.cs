namespace Velmora.Game;

/// <summary>Gives a store as much as it has room for, once.</summary>
public sealed class UnloadingState(BaseLoaderStateMachine loader) : EmptyState
{
    public override void Enter()
    {
        loader.SoundArrival();
        if (loader.HasDestination) Tick();
        else loader.Leave();
    }

    public override void Tick()
    {
        if (loader.IsServed) return;
        if (loader.CargoToAdd is >= 1 and var count) loader.Add(count, loader.BeginService(this, loader.Leave));
        else loader.Leave();
    }
}
