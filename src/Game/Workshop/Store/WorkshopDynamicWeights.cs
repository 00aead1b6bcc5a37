namespace Velmora.Game;

/// <summary>What is saved of the drawing of building materials: the longer one is missed, the likelier it comes.</summary>
public sealed class WorkshopDynamicWeights
{
    /// <summary>Draws of the same material in a row.</summary>
    public int BuildMat1Counter, BuildMat2Counter;
    public float BuildMat1Chance, BuildMat2Chance;
}
