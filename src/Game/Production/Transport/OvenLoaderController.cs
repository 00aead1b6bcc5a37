namespace Velmora.Game;

/// <summary>Carries capsules from the pit to the ovens.</summary>
[Pending]
public sealed class OvenLoaderController : TransportsController, ICapsuleStorageLoader;
