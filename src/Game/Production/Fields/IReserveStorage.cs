namespace Velmora.Game;

/// <summary>A store in which vehicles book room ahead.</summary>
public interface IReserveStorage;
