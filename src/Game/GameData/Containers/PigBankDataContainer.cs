namespace Velmora.Game;

/// <summary>The data of the pig bank.</summary>
public sealed class PigBankDataContainer : IPartialGameDataContainer;
