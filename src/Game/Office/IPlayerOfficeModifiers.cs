namespace Velmora.Game;

/// <summary>Knows what the things in the office add.</summary>
public interface IPlayerOfficeModifiers;
