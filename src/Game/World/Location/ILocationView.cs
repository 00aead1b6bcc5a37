namespace Velmora.Game;

/// <summary>A location that grows with the tiers.</summary>
public interface ILocationView
{
    void SetLocationTier(int tier);
}
