namespace Velmora.Game;

/// <summary>The pit for capsules of syrup, between the tanks and the ovens.</summary>
public interface IPitStorage : IAddStorageBehaviour<TankToPitLoaderView>, ITakeStorageBehaviour<OvenLoaderView>;
