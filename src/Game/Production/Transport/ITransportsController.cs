namespace Velmora.Game;

/// <summary>A fleet: its size, speed and levels.</summary>
public interface ITransportsController;
