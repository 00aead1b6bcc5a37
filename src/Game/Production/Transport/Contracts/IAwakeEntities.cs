namespace Velmora.Game;

/// <summary>A fleet that falls asleep when it has nothing to do, and works for a while when it is woken.</summary>
public interface IAwakeEntities
{
    void AwakeEntities();

    /// <summary>Its full time begins, also when it is awake already.</summary>
    void StartShift();

    void SendToSleep();

    /// <param name="entityId">Asks for one vehicle, which must also stand still.</param>
    bool NeedsAwaking(int? entityId = null);

    /// <summary>Lessons forbid it until its time has come.</summary>
    void SetCanAwake(bool value);

    bool HasEntity(IWakeable entity);
}
