namespace Velmora.Game;

/// <summary>The data of fleets.</summary>
public sealed class TransportationContainer : IPartialGameDataContainer;
