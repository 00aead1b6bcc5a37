namespace Velmora.Game;

/// <summary>A store that vehicles deliver to. Its zones are numbered from 0.</summary>
/// <typeparam name="TTransportIn">The view of the vehicles that come.</typeparam>
public interface IAddStorageBehaviour<in TTransportIn> where TTransportIn : class
{
    /// <summary>The zones that vehicles may choose, the preferred ones first.</summary>
    IReadOnlyList<int> GetStorageToAddList();

    /// <summary>How many more a zone takes now. Asked every frame.</summary>
    int GetStorageAvailableSpace(int id);

    /// <summary>Moves things from a vehicle into a zone, one after the other, over many frames.</summary>
    /// <param name="unloadCallBack">Called once, when all have moved.</param>
    /// <param name="onEachUnload">
    /// Called for each in the moment in which the store counts it as its own: the vehicle lets go of it then, so a save has it once.
    /// </param>
    void AddToStorage(int count, int id, TTransportIn? transportView, Action? unloadCallBack, Action? onEachUnload);
}
