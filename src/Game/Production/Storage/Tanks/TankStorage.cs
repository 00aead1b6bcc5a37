namespace Velmora.Game;

/// <summary>Counts the boxes that wait for a tank, or the capsules that wait at it. Its callers look for room first.</summary>
public sealed class TankStorage(int capacity) : IStorage
{
    public int CurrentLoad { get; private set; }

    public int Capacity { get; set; } = capacity;

    public bool IsSpaceAvailable => CurrentLoad < Capacity;

    public void Load(int count) => CurrentLoad += count;

    public void Take(int count) => CurrentLoad -= count;
}
