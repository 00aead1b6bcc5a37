namespace Velmora.Game;

/// <summary>A trade post of the park, built or not.</summary>
/// <param name="ID">The blueprint that it is built from.</param>
public sealed record ParkTradePost(string ID, bool IsUnlocked, float EffectValue);
