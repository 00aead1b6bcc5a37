namespace Velmora.Game;

/// <summary>How long tempering takes at one step of speed.</summary>
public sealed class TimeTempering : IGDDDataTypeInt
{
    public int Id;

    /// <summary>Seconds.</summary>
    public float OptimizationTime;

    int IGDDDataTypeInt.ID => Id;
}
