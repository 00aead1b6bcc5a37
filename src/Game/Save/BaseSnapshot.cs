namespace Velmora.Game;

/// <summary>What is saved of one numbered or named thing. No constructor runs when it is read: what an older file lacks is zero or null.</summary>
public abstract class BaseSnapshot<TID>
{
    public TID ID = default!;
}

/// <summary>What is saved of several such things, in the order in which their feature wrote them.</summary>
public class BaseSnapshots<TSnapshot, TID> where TSnapshot : BaseSnapshot<TID>
{
    public TSnapshot[] Snapshots = [];
}
