namespace Velmora.Game;

/// <summary>The kinds of things that are carried about and piled up.</summary>
public enum ProducePoolType
{
    /// <summary>Cargo that is not seen.</summary>
    No,
    Capsule,
    BerryBox,
    FinishedProduct1,
    FinishedProduct2,
    FinishedProduct3,

    /// <summary>These three jolt while their loader drives.</summary>
    FinishedProductAnimated1,
    FinishedProductAnimated2,
    FinishedProductAnimated3,
}
