namespace Velmora.Game;

/// <summary>How far a bush has grown.</summary>
public enum BerryBushState
{
    None,
    Full,
    WateredGrow1,
    WateredGrow2,
    NeedWatering,
}

/// <summary>What a worker wants of a bush.</summary>
public enum BerryBushesParameters
{
    Free,
    Reserved,
    Employed,

    /// <summary>Picked, but its box finds no place in the field's storage.</summary>
    AwaitingUnload,
}
