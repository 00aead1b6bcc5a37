namespace Velmora.Game;

/// <summary>The tanks as buildings with levels.</summary>
public interface ISyrupTanksController : IPurchaseManufacturer;
