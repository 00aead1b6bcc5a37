namespace Velmora.Game;

/// <summary>Carries products from the warehouse to the workshop's trucks.</summary>
[Pending]
public sealed class WorkshopLoaderController : TransportsController, IWorkshopLoader;
