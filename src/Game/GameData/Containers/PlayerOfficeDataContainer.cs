namespace Velmora.Game;

/// <summary>The data of the office.</summary>
public sealed class PlayerOfficeDataContainer : IPartialGameDataContainer;
