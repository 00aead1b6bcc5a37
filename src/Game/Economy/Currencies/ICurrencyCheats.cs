namespace Velmora.Game;

/// <summary>Gives testers money.</summary>
public interface ICurrencyCheats;
