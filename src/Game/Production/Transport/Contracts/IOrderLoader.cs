namespace Velmora.Game;

/// <summary>The loaders that carry orders.</summary>
public interface IOrderLoader : ISleepingFleet, ITransportsController, IProductCarriers;
