namespace Velmora.Game;

/// <summary>Knows the player's tier, and raises it.</summary>
public interface IPrestige
{
    /// <summary>The money that a new factory of this tier begins with.</summary>
    double StartingSoftBalance { get; }
}
