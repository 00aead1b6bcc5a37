namespace Velmora.Game;

/// <summary>Marks the holder of the values by which players from adverts are told apart.</summary>
public interface IPPECoefficients;
