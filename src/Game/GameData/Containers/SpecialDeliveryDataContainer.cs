namespace Velmora.Game;

/// <summary>The data of deliveries.</summary>
public sealed class SpecialDeliveryDataContainer : IPartialGameDataContainer;
