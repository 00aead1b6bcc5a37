namespace Velmora.Game;

/// <summary>Which store comes next, and what happens there.</summary>
public abstract partial class BaseLoaderStateMachine
{
    private readonly Func<int, float?> _rankToTake, _rankToAdd;
    private readonly bool _isTruck;

    /// <summary>A store is moving things on or off the vehicle, wherever it has been sent meanwhile.</summary>
    public bool IsServed { get; private set; }

    public bool HasDestination => Vehicle.Data.HasDestination;

    public virtual bool CanLoad => HasDestination;

    public bool IsFull => Vehicle.AvailableSpace < 1;

    /// <summary>How many more the vehicle takes where it stands.</summary>
    public abstract int CargoToTake { get; }

    /// <summary>How many the vehicle can leave where it stands.</summary>
    public abstract int CargoToAdd { get; }

    /// <summary>The store that the trip serves.</summary>
    protected int Destination { get => Vehicle.Data.DestinationEntityId; set => Vehicle.Data.DestinationEntityId = value; }

    /// <summary>Where the vehicle has loaded last on this trip.</summary>
    protected int? CurrentStorageOut { get; private set; }

    /// <summary>Where the vehicle has unloaded last since it was loaded.</summary>
    protected int? CurrentStorageIn { get; private set; }

    public abstract void Take(int count, Action onCompleted);

    public abstract void Add(int count, Action onCompleted);

    /// <returns>What the store calls when it has finished. A state that was left by then takes no notice.</returns>
    public Action BeginService(IState state, Action onCompleted)
    {
        IsServed = true;
        return () =>
        {
            IsServed = false;
            if (CurrentState == state) onCompleted();
        };
    }

    /// <summary>The vehicle has what it wanted, or has given what it could.</summary>
    public void Leave()
    {
        Vehicle.Data.ClearDestination();
        if (_isTruck)
        {
            Vehicle.View.PauseSound("TruckEngineIdle");
            Vehicle.View.PlaySound("TruckSpeedUp");
            Vehicle.View.PlaySound("TruckMoving");
        }
        CompleteState();
    }

    public void SoundArrival()
    {
        if (!_isTruck) return;
        Vehicle.View.PauseSound("TruckMoving");
        Vehicle.View.PlaySound("TruckBreaks");
        Vehicle.View.PlaySound("TruckEngineIdle");
    }

    protected abstract int? NextStorageToTake();

    protected abstract int? NextStorageToAdd();

    /// <summary>The higher the better; null for a store that has nothing for this vehicle.</summary>
    protected abstract float? RankToTake(int storage);

    /// <summary>The higher the better; null for a store that takes nothing from this vehicle.</summary>
    protected abstract float? RankToAdd(int storage);

    /// <param name="storages">Those to choose from. Of equals the first is the best.</param>
    /// <param name="after">Only those behind this one count.</param>
    /// <param name="others">So many of the best are left to other vehicles.</param>
    protected int? BestToTake(IReadOnlyList<int> storages, int? after = null, int others = 0) => FindBest(storages, after, _rankToTake, others);

    /// <inheritdoc cref="BestToTake"/>
    protected int? BestToAdd(IReadOnlyList<int> storages, int? after = null, int others = 0) => FindBest(storages, after, _rankToAdd, others);

    /// <summary>Another vehicle of the fleet loads there or is on its way.</summary>
    protected bool IsLoadedByOther(int storage)
    {
        var fleet = Vehicle.Fleet.Vehicles;
        for (int i = 0; i < fleet.Count; i++)
            if (i != Vehicle.Id && fleet[i].Data.DestinationEntityId == storage && GoesToLoad(fleet[i])) return true;
        return false;
    }

    /// <summary>Another vehicle of the fleet unloads there or is on its way.</summary>
    protected bool IsUnloadedByOther(int storage)
    {
        var fleet = Vehicle.Fleet.Vehicles;
        for (int i = 0; i < fleet.Count; i++)
        {
            bool goesThere = fleet[i].Data.DestinationEntityId == storage && fleet[i].CurrentState is HeadingToUnloadingState or UnloadingState;
            if (i != Vehicle.Id && goesThere) return true;
        }
        return false;
    }

    /// <summary>How many vehicles of lower numbers will soon have something to deliver.</summary>
    protected int CountLoadingBefore()
    {
        int count = 0;
        for (int i = 0; i < Vehicle.Id; i++)
            if (GoesToLoad(Vehicle.Fleet.Vehicles[i])) count++;
        return count;
    }

    private static bool GoesToLoad(TransportController loader) =>
        loader.Data.HasDestination && loader.CurrentState is HeadingToLoadingState or LoadingState;

    /// <summary>Asked every frame by vehicles that wait for work, so it makes nothing.</summary>
    private static int? FindBest(IReadOnlyList<int> storages, int? after, Func<int, float?> rank, int others)
    {
        int first = 0;
        for (int i = 0; i < storages.Count; i++)
            if (storages[i] == after) first = i + 1;
        for (int i = first; i < storages.Count; i++)
        {
            if (rank(storages[i]) is not { } own) continue;
            int better = 0;
            for (int j = first; j < storages.Count; j++)
                if (rank(storages[j]) is { } other && (other > own || (other == own && j < i))) better++;
            if (better == others) return storages[i];
        }
        return null;
    }
}
