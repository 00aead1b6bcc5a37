namespace Velmora.Game;

/// <summary>Knows whether the player is in the club, and what that adds.</summary>
public interface IVipClub;
