namespace Velmora.Art;

/// <summary>Paved places and paths between lawns.</summary>
internal sealed class AsiaGround() : CityGround("asia");
