namespace Velmora.Game;

/// <summary>The trucks that fetch berries.</summary>
public interface IBerryTruckController : ISleepingFleet, ITransportsController;
