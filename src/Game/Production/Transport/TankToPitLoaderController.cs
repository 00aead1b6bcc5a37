namespace Velmora.Game;

/// <summary>Carries capsules from the tanks to the pit.</summary>
[Pending]
public sealed class TankToPitLoaderController : TransportsController, ITankToPitLoader;
