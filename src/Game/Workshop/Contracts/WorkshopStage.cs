namespace Velmora.Game;

/// <summary>How far the workshop is built.</summary>
public enum WorkshopStage
{
    Stage1Locked,
    Stage1WaitingMaterial,
    Stage1Building,
    Stage2Locked,
    Stage2WaitingMaterial,
    Stage2Building,
    Completed,
    NonExists,
}
