namespace Velmora.Game;

/// <summary>What is saved of a brigade of field workers.</summary>
public sealed class FieldsWorkersSnapshots : BaseSnapshots<FieldWorkerSnapshot, int>
{
    public int Level;
}

/// <summary>One field worker: where he stands and what he works on; -1 for no work.</summary>
public sealed class FieldWorkerSnapshot : BaseSnapshot<int>
{
    public float PositionX, PositionY, PositionZ;

    /// <summary>Seconds.</summary>
    public float RemainingWorkTime;
    public int BushFieldID, BushID;
}
