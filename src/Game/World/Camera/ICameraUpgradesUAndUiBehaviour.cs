namespace Velmora.Game;

/// <summary>Lets windows and upgrades lead the camera.</summary>
public interface ICameraUpgradesUAndUiBehaviour;
