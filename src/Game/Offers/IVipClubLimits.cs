namespace Velmora.Game;

/// <summary>Knows how much of everything club members get today.</summary>
public interface IVipClubLimits;
