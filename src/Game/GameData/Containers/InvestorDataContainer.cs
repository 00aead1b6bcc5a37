namespace Velmora.Game;

/// <summary>The data of the investor.</summary>
public sealed class InvestorDataContainer : IPartialGameDataContainer;
