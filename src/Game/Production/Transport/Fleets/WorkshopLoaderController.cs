/*
 * Runs the loaders that serve the workshop, and ties the fleet to the state of the workshop and
 * its lesson. Until the lesson is completed, saved vehicles are not restored, and a first vehicle
 * is given only if the workshop is no longer locked. In event cities there is no road, so Init
 * stops before it loads anything.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Carries products from the warehouse to the workshop, or to its trucks while it is being built.</summary>
public sealed class WorkshopLoaderController : AwakeableTransportsController, IWorkshopLoader
{
    [Inject] private IWarehouse _storageController = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IOrders _orderController = null!;
    [Inject] private IWorkshopTruck _orderTruckController = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IGetPath _getPath = null!;
    [Inject] private IGetWorkshopLoaderView _workshopLoaderView = null!;

    public override float Speed => base.Speed * PlayerOfficeMod;

    public override TransportType Type => TransportType.WarehouseToWorkshopTransport;

    protected override string SnapshotKey => "workshop_loader.snapshots";

    protected override ITransportationManager? Manager => Managers.GetWorkshopLoaderManager;

    /// <summary>
    /// A locked workshop leaves an empty fleet without a vehicle.
    /// </summary>
    protected override bool HasFirstVehicle => StartsAwake;

    protected override bool StartsAwake => _workshop.State != WorkshopStage.Stage1Locked;

    protected override bool ShowsIdleEntities => Tutorial.IsTutorialStepCompleted(TutorialStep.Workshop);

    /// <summary>Nothing is kept during the lesson about the workshop, so that it can begin anew after a restart.</summary>
    public override void Save()
    {
        // Reset drops the whole snapshot, so the level goes back to 1 at the next start as well as
        // the vehicles.
        if (IsInTutorial) Reset();
        else base.Save();
    }

    protected override bool Teaches(TutorialStep step) => step == TutorialStep.Workshop;

    /// <summary>
    /// Only the vehicles are held back: Load takes over the saved level before it asks this.
    /// </summary>
    protected override bool CanRestore(TransportSnapshot saved) => Tutorial.IsTutorialStepCompleted(TutorialStep.Workshop);

    /// <summary>Event cities have no workshop.</summary>
    protected override RoadPath? FindPath() => _cityEvents.InEventCity ? null : _getPath.GetWorkshopLoaderPath();

    protected override SceneObject? FindTemplate() => _workshopLoaderView.GetWorkshopLoaderView();

    /// <summary>
    /// CreateStateMachine casts the vehicle to FinishedProductLoader, so this must keep returning
    /// that type or one derived from it.
    /// </summary>
    protected override TransportController CreateVehicle(TransportViewBase view, RoadPath path, int id) =>
        new FinishedProductLoader(this, view, path, id);

    protected override TransportStateMachine CreateStateMachine(TransportController vehicle) => new WorkshopLoaderStateMachine(
        (FinishedProductLoader)vehicle, _storageController, _orderController, _orderTruckController, _workshop);
}
