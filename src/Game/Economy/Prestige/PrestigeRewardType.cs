namespace Velmora.Game;

/// <summary>What a tier can unlock; the first ones are in the order of <see cref="ManufacturingType"/>.</summary>
public enum PrestigeRewardType
{
    Recycling,

    /// <summary>Ovens.</summary>
    Manufacture1,

    /// <summary>Slicers.</summary>
    Manufacture2,

    /// <summary>Temperers.</summary>
    Manufacture3,

    /// <summary>The site of the workshop.</summary>
    Workshop1,

    /// <summary>The workshop itself.</summary>
    Workshop2,
    Unknown,
    Blueprint,
    Common_Tree,
    Common_Tree_1,
}
