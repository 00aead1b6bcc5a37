namespace Velmora.Game;

/// <summary>Pays more for what the park earned alone.</summary>
public interface IEconomist;
