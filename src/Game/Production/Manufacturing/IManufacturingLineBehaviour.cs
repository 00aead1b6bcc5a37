namespace Velmora.Game;

/// <summary>One stage of the production lines.</summary>
public interface IManufacturingLineBehaviour : IPurchaseManufacturer;
