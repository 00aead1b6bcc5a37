namespace Velmora.Game;

/// <summary>What the other vehicles of a fleet are about to do, so that no two of them drive to the same store.</summary>
public sealed class Colleagues(TransportController vehicle)
{
    private readonly IReadOnlyList<TransportController> _fleet = vehicle.Fleet.Vehicles;

    /// <summary>Another vehicle of the fleet loads at a store, or is on its way there to do so.</summary>
    public bool LoadAt(int storage) => AnyOther(storage, GoesToLoad);

    /// <summary>Another vehicle of the fleet unloads at a store, or is on its way there to do so.</summary>
    public bool UnloadAt(int storage) => AnyOther(storage, static other => other.CurrentState is HeadingToUnloadingState or UnloadingState);

    /// <summary>How many with lower numbers will soon have something to deliver.</summary>
    public int CountLoadingBefore()
    {
        int count = 0;
        for (int i = 0; i < vehicle.Id; i++)
            if (GoesToLoad(_fleet[i])) count++;
        return count;
    }

    /// <summary>How many with higher numbers are parked.</summary>
    public int CountIdleAfter()
    {
        int count = 0;
        for (int i = vehicle.Id + 1; i < _fleet.Count; i++)
            if (_fleet[i].IsIdle) count++;
        return count;
    }

    private static bool GoesToLoad(TransportController other) =>
        other.Data.HasDestination && other.CurrentState is HeadingToLoadingState or LoadingState;

    private bool AnyOther(int storage, Func<TransportController, bool> goesThere)
    {
        for (int i = 0; i < _fleet.Count; i++)
            if (i != vehicle.Id && _fleet[i].Data.DestinationEntityId == storage && goesThere(_fleet[i])) return true;
        return false;
    }
}
