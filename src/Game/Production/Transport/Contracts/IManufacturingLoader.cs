namespace Velmora.Game;

/// <summary>The loaders between production and warehouse.</summary>
public interface IManufacturingLoader : ITransportsController, IProductCarriers;
