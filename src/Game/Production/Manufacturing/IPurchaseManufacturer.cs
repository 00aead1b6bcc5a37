namespace Velmora.Game;

/// <summary>Buys and upgrades machines.</summary>
public interface IPurchaseManufacturer;
