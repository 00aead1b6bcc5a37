/*
 * Runs the trucks that supply the building site, and tells others when one stands with open doors.
 * The shared fleet logic creates and saves them; this class adds the road, the model, and the rule
 * that saved trucks return only after the workshop lesson.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Drives materials to the building site of the workshop.</summary>
public sealed class WorkshopTruckController : TransportsController, IWorkshopTruck
{
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private ITutorialBehaviour _tutorialBehaviour = null!;
    [Inject] private IGetPath _getPath = null!;
    [Inject] private IGetWorkshopTruckView _getWorkshopTruck = null!;
    [Inject] private ICityEvents _cityEvents = null!;

    /// <summary>
    /// Looks through the vehicles anew at each call, and is false for an empty fleet.
    /// </summary>
    public bool IsAnyTruckWaitingLoad => IsAny<OpenDoorsState>();

    public override TransportType Type => TransportType.WorkshopExitTransport;

    protected override string SnapshotKey => "workshop.truck";

    /// <summary>Event cities have no workshop.</summary>
    protected override RoadPath? FindPath() => _cityEvents.InEventCity ? null : _getPath.GetWorkshopTruckPath();

    protected override SceneObject? FindTemplate() => _getWorkshopTruck.GetWorkshopTruckView();

    /// <summary>The lesson about the workshop begins with a truck at its gate.</summary>
    protected override bool CanRestore(TransportSnapshot saved) => _tutorialBehaviour.IsTutorialStepCompleted(TutorialStep.Workshop);

    /// <summary>
    /// The condition is passed as a function, so the machine reads the stage of the workshop
    /// whenever it asks, not the one at the truck's creation.
    /// </summary>
    protected override TransportStateMachine CreateStateMachine(TransportController vehicle) => new WorkshopTruckStateMachine(
        vehicle, () => _workshop.State is WorkshopStage.Stage1WaitingMaterial or WorkshopStage.Stage2WaitingMaterial);
}
