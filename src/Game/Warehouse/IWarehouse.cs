namespace Velmora.Game;

/// <summary>The stacks of finished products.</summary>
public interface IWarehouse;
