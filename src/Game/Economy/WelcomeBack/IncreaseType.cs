namespace Velmora.Game;

/// <summary>How often the player takes a reward.</summary>
public enum IncreaseType
{
    Simple,

    /// <summary>For an advert.</summary>
    Double,

    /// <summary>For crystals.</summary>
    Triple,
}
