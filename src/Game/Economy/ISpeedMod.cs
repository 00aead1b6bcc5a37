namespace Velmora.Game;

/// <summary>Multiplies how fast everything works.</summary>
public interface ISpeedMod;
