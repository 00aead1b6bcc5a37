namespace Velmora.Game;

/// <summary>The data of syrup tanks.</summary>
public sealed class RecyclingDataContainer : IPartialGameDataContainer;
