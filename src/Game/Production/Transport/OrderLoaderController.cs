namespace Velmora.Game;

/// <summary>Carries products from the warehouse to the trucks.</summary>
[Pending]
public sealed class OrderLoaderController : TransportsController, IOrderLoader;
