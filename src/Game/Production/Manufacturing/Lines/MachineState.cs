namespace Velmora.Game;

/// <summary>The steps of a machine's cycle. Saves keep these names, in lower case.</summary>
public enum MachineState
{
    /// <summary>It waits for raw material, or for room on its stack.</summary>
    IdleState,
    LoadingState,
    ManufacturingState,

    /// <summary>An oven waits for room for the panel that it has baked.</summary>
    UnloadingState,
}
