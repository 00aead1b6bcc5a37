namespace Velmora.Game;

/// <summary>The ovens, which make panels of the capsules that loaders bring.</summary>
public interface IOven : IManufacturingLineBehaviour, IAddStorageBehaviour<OvenLoaderView>;
