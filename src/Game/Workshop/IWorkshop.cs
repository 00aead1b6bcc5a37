namespace Velmora.Game;

/// <summary>The workshop, from building site to blueprints.</summary>
public interface IWorkshop;
