namespace Velmora.Game;

/// <summary>Tells whether the office is open.</summary>
public interface IPlayerOfficeState;
