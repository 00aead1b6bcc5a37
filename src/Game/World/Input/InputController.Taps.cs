/*
 * Decides what a tap on the world does. PointerUp drops releases that are no taps or come at the
 * wrong time, casts a ray from the camera, and passes the nearest object to Tap. Tap chooses by
 * the object's layer and opens a window directly or through one of the TapField, TapVehicle,
 * TapMachine and TapTank methods. While a tutorial is showing, several targets answer only in the
 * step that teaches them.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Taps on the world: the layer of what was hit tells whom they are for.</summary>
public sealed partial class InputController
{
    /// <summary>A finger that moved less is a tap, in square pixels.</summary>
    private const float DeltaDistance = 300;

    private const float RayDistance = 1000;

    [Inject] private IGetCameraInstance _getCameraInstance = null!;
    /// <summary>
    /// One entry for each kind of fleet that can sleep; TapVehicle searches them for the owner of
    /// the vehicle.
    /// </summary>
    [Inject] private IAwakeEntities[] _awakeTransport = [];
    [Inject] private IProductionPanelController _productionPanelController = null!;
    [Inject] private IManufacturingWindow _manufacturingWindow = null!;
    [Inject] private ITransportingWindow _transportingWindow = null!;
    [Inject] private IWarehouseWindow _warehouseWindow = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IInvestor _investorState = null!;
    [Inject] private IInvestorPanelShow _investorPanel = null!;
    [Inject] private IVipManagers _vipManagers = null!;
    [Inject] private IParkDecoration _parkDecoration = null!;
    [Inject] private IPlayerOfficeInventory _playerOfficeInventory = null!;
    [Inject] private IBrigadesController _brigadesController = null!;
    /// <summary>
    /// May be missing, in which case taps on fields do nothing.
    /// </summary>
    [Inject] private BerryGenerationPanelView? _berryGenerationPanel = null;

    private void PointerUp(Vector2 position)
    {
        // An open panel, another game or a zoom in progress keeps the release from reaching the
        // world.
        if (ViewHolder.CurrentPanel is not null || IsOtherGameActive || _zoomActive) return;
        if (!IsTap(position) || _getCameraInstance.MainCamera is not { } camera) return;
        if (Picking.Nearest(camera.Camera.RayThrough(position), RayDistance) is { } hit) Tap(hit.Object);
    }

    /// <summary>
    /// Compares squares, which saves the root: the limit is about 17.3 pixels. A move of (12, 12)
    /// gives 288 and is a tap, one of (10, 15) gives 325 and is not.
    /// </summary>
    private bool IsTap(Vector2 end) => Vector2.DistanceSquared(end, _lastDownPos) < DeltaDistance;

    private void Tap(SceneObject target)
    {
        bool isFree = !_tutorialBehaviour.IsShowingTutorial;
        // A case whose condition fails falls to the default, where ManagerOn gives null for its
        // layer, and the tap is ignored.
        switch (target.Layer)
        {
            // The field's number is the last character of its object's name, so the name must end
            // in a single digit: '3' - '0' is 3.
            case TapLayer.Field: TapField(target.Name[^1] - '0'); break;
            case TapLayer.Transport when target.Get<TransportViewBase>() is { } vehicle: TapVehicle(vehicle); break;
            case TapLayer.ManufacturingWindow when target.Get<ManufacturerView>() is { } machine: TapMachine(machine); break;
            case TapLayer.TransportingWindow: _transportingWindow.OpenWindow(); break;
            case TapLayer.Recycling when target.Get<RecyclingTankView>() is { } tank: TapTank(tank); break;
            // The lesson about the workshop's construction needs this tap, so its step is let
            // through although a tutorial is showing.
            case TapLayer.Workshop when isFree || _tutorialBehaviour.CurrentStep == TutorialStep.WorkshopConstructionEndStep:
                _workshop.ProcessInput();
                break;
            case TapLayer.Investor when _investorState.IsInteractable: _investorPanel.ShowOffer(); break;
            case TapLayer.Warehouse when isFree: _warehouseWindow.OpenWindow(); break;
            case TapLayer.ParkTradePost: target.Get<CityBuildingView>()?.InvokeTapCallback(); break;
            case TapLayer.ParkDecoration: _parkDecoration.EnableDecorationsWindow(); break;
            case TapLayer.PlayerOffice: _playerOfficeInventory.ActivateInventoryWindow(false); break;
            default:
                // Layers that belong to no manager end here without effect.
                if (isFree && ManagerOn(target.Layer) is { } manager) _vipManagers.TryClaimVipManagerReward(manager);
                break;
        }
    }

    /// <summary>Shows the field's people, or what it costs.</summary>
    /// <param name="number">From 1.</param>
    private void TapField(int number)
    {
        // In these two steps the player is to hire, so the tap leads to the workers whatever the
        // number of the field; in other lessons it is ignored.
        bool isHiring = _tutorialBehaviour.CurrentStep is TutorialStep.HirePickers or TutorialStep.HireWaterers;
        if (_tutorialBehaviour.IsShowingTutorial && !isHiring) return;
        // Fields are counted, not looked up: with two owned, a tap on field 3 shows the fields for
        // sale, and one on field 2 its workers.
        _berryGenerationPanel?.Activate(!isHiring && _brigadesController.Fields.Count < number ? BerryGenerationTabType.Fields : BerryGenerationTabType.Workers);
    }

    /// <summary>Wakes its fleet, or shows what the fleet can do.</summary>
    private void TapVehicle(TransportViewBase vehicle)
    {
        // A fleet is asked about waking only if it holds the vehicle. No match, because the
        // vehicle cannot sleep or is awake, leaves null and leads to the transporting panel.
        var fleet = vehicle is IWakeable sleeper ? Array.Find(_awakeTransport, fleet => fleet.HasEntity(sleeper) && fleet.NeedsAwaking(sleeper.Id)) : null;
        if (fleet is null) _productionPanelController.SnapToTransportingWindowItem(vehicle.Type);
        else fleet.AwakeEntities();
    }

    private void TapMachine(ManufacturerView machine)
    {
        // During a tutorial only an oven answers, and only in the step that has the player buy it.
        bool isTaught = machine.ManufacturingType == ManufacturingType.Oven && _tutorialBehaviour.CurrentStep == TutorialStep.BuyOven;
        if (!_tutorialBehaviour.IsShowingTutorial || isTaught) _manufacturingWindow.EnableView(machine.Id, machine.ManufacturingType);
    }

    private void TapTank(RecyclingTankView tank)
    {
        // Tanks share the machines' window, so their type is given here and not read from the
        // view.
        if (!_tutorialBehaviour.IsShowingTutorial || _tutorialBehaviour.CurrentStep == TutorialStep.UpgradeTank)
            _manufacturingWindow.EnableView(tank.Id, ManufacturingType.Recycling);
    }

    /// <summary>Managers who wait with a reward have a layer each.</summary>
    private static VipManagerType? ManagerOn(int layer) => layer switch
    {
        TapLayer.HardManager => VipManagerType.Hard,
        TapLayer.TreeManager => VipManagerType.CardTrees,
        TapLayer.WorkshopManager => VipManagerType.CardWorkshop,
        TapLayer.ModuleManager => VipManagerType.Module,
        TapLayer.SalesManager => VipManagerType.CardSales,
        _ => null,
    };
}
