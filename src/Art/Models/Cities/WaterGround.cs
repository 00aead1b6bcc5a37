namespace Velmora.Art;

/// <summary>Sand banks and wooden piers.</summary>
internal sealed class WaterGround() : CityGround("water");
