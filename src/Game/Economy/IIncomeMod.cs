namespace Velmora.Game;

/// <summary>Multiplies what production pays.</summary>
public interface IIncomeMod;
