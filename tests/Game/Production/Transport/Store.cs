namespace Velmora.Game.Tests;

/// <summary>Things on their way between a store and a vehicle.</summary>
internal interface IStoreAtWork
{
    void Tick();

    /// <summary>Forgets what it was doing, as a restart does.</summary>
    void Drop();
}

/// <summary>A store without walls. It moves one thing at a time for each vehicle; that is always either here or there.</summary>
internal class Store<TIn, TOut>(int capacity, params int[] items) : IStoreAtWork, IAddStorageBehaviour<TIn>, ITakeStorageBehaviour<TOut>
    where TIn : class where TOut : class
{
    private readonly List<(int Left, int Zone, bool Takes, Action? Each, Action? End)> _moves = [];
    private readonly int[] _zones = [.. Enumerable.Range(0, items.Length)];
    private int _ticks;

    /// <summary>What vehicles can fetch in each zone.</summary>
    public int[] Items { get; } = items;

    /// <summary>What they have brought there.</summary>
    public int[] Brought { get; } = new int[items.Length];

    public int Capacity { get; set; } = capacity;

    /// <summary>Ticks that one thing takes.</summary>
    public int Pace { get; set; } = 1;

    public void Drop() => _moves.Clear();

    public void Tick()
    {
        if (++_ticks % Pace != 0) return;
        for (int i = 0; i < _moves.Count; i++)
        {
            var (left, zone, takes, each, end) = _moves[i];
            if (left == 0) continue;
            if (takes) Items[zone]--;
            else Brought[zone]++;
            _moves[i] = _moves[i] with { Left = left - 1 };
            each?.Invoke();
        }
        foreach (var done in _moves.FindAll(static move => move.Left == 0))
        {
            _moves.Remove(done);
            done.End?.Invoke();
        }
    }

    public virtual IReadOnlyList<int> GetStorageToAddList() => _zones;

    public virtual IReadOnlyList<int> GetStorageToTakeList() => _zones;

    public int GetStorageAvailableSpace(int id) => Capacity - Brought[id];

    public int ItemsInStorage(int id) => Items[id];

    public void AddToStorage(int count, int id, TIn? transportView, Action? unloadCallBack, Action? onEachUnload) =>
        _moves.Add((count, id, false, onEachUnload, unloadCallBack));

    public void TakeFromStorage(
        int count, int id, TOut? loaderView, Action? loadCallBack, Action? onEach,
        bool instant = false, IReadOnlyList<FinishedProduct>? toTake = null) =>
        _moves.Add((count, id, true, onEach, loadCallBack));
}
