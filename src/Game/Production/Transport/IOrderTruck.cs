namespace Velmora.Game;

/// <summary>The trucks that drive orders away.</summary>
public interface IOrderTruck : ITransportsController;
