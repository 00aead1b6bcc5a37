namespace Velmora.Game;

/// <summary>The tabs of the fields' panel.</summary>
public enum BerryGenerationTabType : byte
{
    Workers,
    Fields,
    Trees,
}
