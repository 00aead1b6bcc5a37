namespace Velmora.Game;

/// <summary>The data of fields and the people who work there.</summary>
public sealed class BerryGenerationDataContainer : IPartialGameDataContainer;
