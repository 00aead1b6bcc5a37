namespace Velmora.Game;

/// <summary>The workshop's trucks.</summary>
public interface IWorkshopTruck : IOrderTruck;
