namespace Velmora.Game;

/// <summary>The data of adverts.</summary>
public sealed class AdvertisementDataContainer : IPartialGameDataContainer;
