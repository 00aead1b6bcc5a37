namespace Velmora.Game;

/// <summary>The data of the park.</summary>
public sealed class ParkCityDataContainer : IPartialGameDataContainer;
