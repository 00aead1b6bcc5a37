namespace Velmora.Game;

/// <summary>Begins the game anew.</summary>
public interface IResetProgress;
