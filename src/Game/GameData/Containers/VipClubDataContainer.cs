namespace Velmora.Game;

/// <summary>The data of the club.</summary>
public sealed class VipClubDataContainer : IPartialGameDataContainer;
