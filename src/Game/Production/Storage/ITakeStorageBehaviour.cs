namespace Velmora.Game;

/// <summary>A store that vehicles load from. Its zones are numbered from 0.</summary>
/// <typeparam name="TTransportOut">The view of the vehicles that come.</typeparam>
public interface ITakeStorageBehaviour<in TTransportOut> where TTransportOut : class
{
    /// <summary>The zones that vehicles may choose, the preferred ones first.</summary>
    IReadOnlyList<int> GetStorageToTakeList();

    /// <summary>How many a zone can hand out now. Asked every frame.</summary>
    int ItemsInStorage(int id);

    /// <summary>Moves things from a zone onto a vehicle, one after the other, over many frames.</summary>
    /// <param name="loadCallBack">Called once, when all have moved.</param>
    /// <param name="onEach">Called for each in the moment in which the store no longer counts it: from then on it belongs to the vehicle.</param>
    /// <param name="instant">Without the pause after each.</param>
    /// <param name="toTake">Exactly these, when it matters; then the count does not.</param>
    void TakeFromStorage(
        int count, int id, TTransportOut? loaderView, Action? loadCallBack, Action? onEach,
        bool instant = false, IReadOnlyList<FinishedProduct>? toTake = null);
}
