namespace Velmora.Game;

/// <summary>One stage of the park's accumulator: the park currency that fills it, and the tickets it gives.</summary>
public sealed class ParkAccumulatorStageData : IGDDDataTypeInt
{
    public int Number;
    public double Cost;
    public int Reward;

    public int ID => Number;
}
