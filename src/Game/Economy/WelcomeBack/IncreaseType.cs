namespace Velmora.Game;

/// <summary>How often the player takes a reward.</summary>
public enum IncreaseType
{
    Simple,

    /// <summary>Twice the reward, for watching an advert.</summary>
    Double,

    /// <summary>Three times the reward, for crystals.</summary>
    Triple,
}
